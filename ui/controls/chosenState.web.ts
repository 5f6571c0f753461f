/** Browsers know a button that is pressed, but none that is selected. */
export const chosenState = (selected?: boolean) => ({ 'aria-pressed': selected });
