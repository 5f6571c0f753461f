/** The hash of the running script. Undefined on phones, where the app always runs the script that it came with. */
export const bundleHash = (): string | undefined => undefined;
