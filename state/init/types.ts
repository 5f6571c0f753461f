export interface InitState {
  /** The app may leave the splash screen. */
  SDKReady: boolean;
}
