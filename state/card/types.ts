export type CardState = Record<string, never>;
