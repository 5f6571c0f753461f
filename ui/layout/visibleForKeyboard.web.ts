/** Hides content that has faded out. Otherwise a browser's Tab key would still stop at its links and buttons. */
export const visibleForKeyboard = (isVisible: boolean) => ({ visibility: isVisible ? 'inherit' : 'hidden' });
