/** "samsung pay" becomes "Samsung Pay". */
export const capitalizeAllWords = (text: string) =>
  text.replace(/(^|\s)\w/g, (beginning) => beginning.toUpperCase());
