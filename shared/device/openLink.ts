import { Linking } from 'react-native';
import { showAlert } from './showAlert';

/** Has the device open a link. If it can't, an alert shows the address. */
export async function openLink(address: string | null | undefined): Promise<void> {
  if (!address) return;
  try {
    await Linking.openURL(address);
  } catch {
    showAlert(`Could not open link: ${address}`);
  }
}
