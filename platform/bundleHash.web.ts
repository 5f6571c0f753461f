import type { bundleHash as onPhones } from './bundleHash';

/** A build puts the hash of its script into the script's file name. */
export const bundleHash: typeof onPhones = () =>
  Array.from(document.scripts, ({ src }) => /index-([\da-f]+)\.js$/.exec(src)?.[1]).find(Boolean);
