/** The hash of the running script. Phones have none to tell: the app runs the script that it came with. */
export const bundleHash = (): string | undefined => undefined;
