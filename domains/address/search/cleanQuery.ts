import { limitToChars } from '@/shared/domain/text';

const LONGEST_QUERY = 40;

/** Leaves out what the address lookup can't handle: unusual characters, and all beyond `LONGEST_QUERY`. */
export const cleanQuery = (text: string) =>
  limitToChars(/[^a-zA-Z0-9 #'.,&()_\-/]/g, text.trimStart().slice(0, LONGEST_QUERY));
