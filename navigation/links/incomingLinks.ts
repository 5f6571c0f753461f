import { Linking } from 'react-native';

/** The link that started the app. */
export const getLaunchLink = () => Linking.getInitialURL();

/** Listens for links that the customer follows while the app runs. Call the returned function to stop. */
export function onLink(listener: (link: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
