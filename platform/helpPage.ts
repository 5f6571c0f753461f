import { Linking } from 'react-native';
import { localOrigin } from './localOrigin';

/** Shows a page of the help centre, by its path there. */
export async function showHelpPage(path: string): Promise<void> {
  await Linking.openURL(`${localOrigin()}/help/${path}`);
}
