/** The Tab key of a browser would stop at links and buttons that have faded out. */
export const visibleForKeyboard = (isVisible: boolean) => ({ visibility: isVisible ? 'inherit' : 'hidden' });
