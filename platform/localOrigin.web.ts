/** The local back end serves the built app too; the development server stands beside it. */
export function localOrigin(): string {
  const { hostname, origin } = window.location;
  return __DEV__ ? `http://${hostname}:${process.env.EXPO_PUBLIC_BACK_END_PORT ?? 4400}` : origin;
}
