export type GlobalLoaderState = Record<string, never>;
