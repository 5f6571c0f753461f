export type RetailerState = Record<string, never>;
