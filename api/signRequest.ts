import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { utf8ToBytes } from '@noble/hashes/utils.js';

/** The headers that prove that a sign-in or sign-up request comes from the app. `key` is used as text, not decoded. */
export function signRequest(path: string, key: string) {
  const timestamp = String(Math.floor(Date.now() / 1000));
  const mac = hmac(sha256, utf8ToBytes(key), utf8ToBytes(path + timestamp));
  return { timestamp, hash: encodeURIComponent(btoa(String.fromCharCode(...mac))) };
}
