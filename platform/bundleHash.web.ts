import type { bundleHash as onPhones } from './bundleHash';

/** A build names its script after its content. */
export const bundleHash: typeof onPhones = () =>
  Array.from(document.scripts, ({ src }) => /index-([\da-f]+)\.js$/.exec(src)?.[1]).find(Boolean);
