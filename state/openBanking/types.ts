export type OpenBankingState = Record<string, never>;
