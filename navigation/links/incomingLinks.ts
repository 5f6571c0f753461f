import { Linking } from 'react-native';

/** The link that started the app. */
export const getLaunchLink = () => Linking.getInitialURL();

/** Links that the customer follows while the app runs. Gives back how to stop listening. */
export function onLink(listener: (link: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
}
