/** The local back end also serves the built app, so both share an origin. In development it has a port of its own. */
export function localOrigin(): string {
  const { hostname, origin } = window.location;
  return __DEV__ ? `http://${hostname}:${process.env.EXPO_PUBLIC_BACK_END_PORT ?? 4400}` : origin;
}
