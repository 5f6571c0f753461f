export type CustomerState = Record<string, never>;

export interface CustomerDetails {
  showOpenBankingSplashScreen?: boolean;
}
