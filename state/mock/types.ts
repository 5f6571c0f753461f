export type MockState = Record<string, never>;
