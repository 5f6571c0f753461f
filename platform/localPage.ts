import { Linking } from 'react-native';
import { localOrigin } from './localOrigin';

/** Shows a page of the local back end, where it stands in for another company's app. */
export async function showLocalPage(path: string, _title: string): Promise<void> {
  await Linking.openURL(`${localOrigin()}/${path}`);
}

/** Nothing to hide on a phone: it shows the page in its browser, not within the app. */
export function hideLocalPage(): void {}
