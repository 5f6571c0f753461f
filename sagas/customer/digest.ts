import { sha256 } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';

/** The same text for the same answer: tells whether anything has changed since the last one. */
export function digest(answer: object): string {
  return btoa(String.fromCharCode(...sha256(utf8ToBytes(JSON.stringify(answer)))));
}
