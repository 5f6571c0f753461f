export type AppSliceState = Record<string, never>;
