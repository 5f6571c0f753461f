import Constants from 'expo-constants';

/** Phones reach the local back end on the machine that serves them the app. */
export function localOrigin(): string {
  const host = Constants.expoConfig?.hostUri?.split(':')[0] ?? 'localhost';
  return `http://${host}:${process.env.EXPO_PUBLIC_BACK_END_PORT ?? 4400}`;
}
