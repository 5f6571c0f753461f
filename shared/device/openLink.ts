import { Linking } from 'react-native';
import { showAlert } from './showAlert';

/** Hands an address to the device. */
export async function openLink(address: string | null | undefined): Promise<void> {
  if (!address) return;
  try {
    await Linking.openURL(address);
  } catch {
    showAlert(`Could not open link: ${address}`);
  }
}
