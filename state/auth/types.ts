export type AuthState = Record<string, never>;
