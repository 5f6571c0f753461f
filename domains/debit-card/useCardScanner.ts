import { useNavigation } from '@react-navigation/native';
import { Platform } from 'react-native';
import { permissions } from '@/platform/permissions';
import { VGSCollectEventEmitterType } from '@/platform/vault/events';
import { vaultScanner } from '@/platform/vault/scanner';
import { mixpanelTrack } from '@/services/analytics';
import { useVGSEventListener } from '@/ui/vault/useVGSEventListener';

const OUTCOMES = { Cancel: 'cancelled', Finish: 'finished', Close: 'closed' };

const track = (event: string, properties?: Record<string, unknown>) =>
  mixpanelTrack(`add_debit_card_scanner_${event}`, properties);

/** Gives a function that opens the vault's scanner, which reads the card with the camera. */
export function useCardScanner() {
  const navigation = useNavigation();
  /** On an iPhone the header covers the scanner. Its back button would leave the form, so it is hidden meanwhile. */
  const showWayBack = (isShown: boolean) => {
    if (Platform.OS === 'ios') navigation.setParams({ left: isShown ? undefined : 'none' });
  };

  useVGSEventListener({
    eventName: VGSCollectEventEmitterType.OnVGSCardIOScanDismiss,
    callback: ({ reason }) => {
      // The scanner may also close for a reason that is none of these.
      if (reason in OUTCOMES) track(OUTCOMES[reason]);
      showWayBack(true);
    },
  });

  return async () => {
    const reason = await permissions.checkCamera().catch(() => 'unavailable');
    if (reason === 'blocked' || reason === 'unavailable') {
      track('blocked', { reason });
      return;
    }
    showWayBack(false);
    track('presented');
    vaultScanner.presentCardIO();
  };
}
