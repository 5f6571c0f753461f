export type ViewedState = Record<string, never>;
