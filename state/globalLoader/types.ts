export interface GlobalLoaderState {
  /** The app-wide loading overlay shows. */
  globalLoader: boolean;
}
