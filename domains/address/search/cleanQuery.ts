import { limitToChars } from '@/shared/domain/text';

const LONGEST_QUERY = 40;

/** What the address lookup can make something of. */
export const cleanQuery = (text: string) =>
  limitToChars(/[^a-zA-Z0-9 #'.,&()_\-/]/g, text.trimStart().slice(0, LONGEST_QUERY));
