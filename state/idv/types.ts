export type IdvState = Record<string, never>;
