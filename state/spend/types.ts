export type SpendState = Record<string, never>;
export type SpendPersistState = Record<string, never>;
