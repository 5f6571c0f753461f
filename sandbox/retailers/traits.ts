/** A number from 0 to 1 that looks random, but is always the same for the same words. */
export function traitOf(...words: (string | number)[]): number {
  let hash = 0x811c9dc5;
  for (const letter of words.join(' ')) hash = Math.imul(hash ^ letter.charCodeAt(0), 0x01000193);
  hash = Math.imul(hash ^ (hash >>> 15), 0x2c1b3c6d);
  return ((hash ^ (hash >>> 13)) >>> 0) / 2 ** 32;
}

/** An entry of the list, always the same for the same words. */
export function pick<T>(list: readonly T[], ...words: (string | number)[]): T {
  return list[Math.floor(traitOf(...words) * list.length)] as T;
}
