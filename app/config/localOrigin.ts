import Constants from 'expo-constants';

const PORT = 4400;

/** Phones reach the local back end on the machine that serves them the app. */
export function localOrigin(): string {
  const host = Constants.expoConfig?.hostUri?.split(':')[0] ?? 'localhost';
  return `http://${host}:${PORT}`;
}
