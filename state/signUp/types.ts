export type SignUpState = Record<string, never>;
