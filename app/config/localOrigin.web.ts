const PORT = 4400;

/** The local back end serves the built app too; the development server stands beside it. */
export function localOrigin(): string {
  return __DEV__ ? `http://${window.location.hostname}:${PORT}` : window.location.origin;
}
