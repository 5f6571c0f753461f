const LONGEST_QUERY = 40;

/** What the address lookup can make something of. */
export const cleanQuery = (text: string) =>
  text
    .trimStart()
    .slice(0, LONGEST_QUERY)
    .replace(/[^a-zA-Z0-9 #'.,&()_\-/]/g, '');
