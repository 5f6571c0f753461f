/** Of the script that is running. An installed app runs what it came with. */
export const bundleHash = (): string | undefined => undefined;
