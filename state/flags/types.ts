export type FlagsState = Record<string, never>;
