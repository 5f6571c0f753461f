/** In a browser a button can't be "selected", so a chosen one counts as "pressed". */
export const chosenState = (selected?: boolean) => ({ 'aria-pressed': selected });
