export type InitState = Record<string, never>;
