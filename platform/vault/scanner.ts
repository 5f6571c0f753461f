import { showDeviceSheet } from '../deviceSheet';
import { guarded } from '../guarded';
import { tell } from '../journal';
import { fillScanned } from './collector';
import { emit, VGSCollectEventEmitterType } from './events';

const SDK = 'cardVaultScanner';
/** The card that every scan reads. */
const CARD = { cardNumber: '4111111111111111', expDate: '1235' };

export const vaultScanner = guarded(SDK, {
  /** Fills the fields from a card in front of the camera. An event tells how the customer closed the scanner. */
  presentCardIO() {
    tell(SDK, 'presentCardIO');
    scan();
  },
});

async function scan() {
  const isRead = await showDeviceSheet({
    title: 'Scan card',
    text: 'Hold your card in front of the camera.',
    button: 'Scan',
    refusal: 'Cancel',
  });
  if (isRead) fillScanned(CARD);
  emit(VGSCollectEventEmitterType.OnVGSCardIOScanDismiss, { reason: isRead ? 'Finish' : 'Cancel' });
}
