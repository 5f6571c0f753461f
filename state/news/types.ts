export interface NewsState {
  /** The open-banking announcement is still to be shown. */
  openBanking?: boolean;
}
