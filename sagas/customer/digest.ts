import { sha256 } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';

/** Gives the same text for the same answer. Comparing two of these texts tells whether the answer has changed. */
export function digest(answer: object): string {
  return btoa(String.fromCharCode(...sha256(utf8ToBytes(JSON.stringify(answer)))));
}
