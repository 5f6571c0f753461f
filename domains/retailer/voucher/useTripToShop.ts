import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useBackgroundState } from '@/ui/hooks/useBackgroundState';
import { useCloseScreen } from '@/ui/hooks/useCloseScreen';
import { useScreenLeft } from '@/ui/overlays/useScreenLeft';
import { useUnlockPress } from '../useUnlockPress';

type Stage = 'reading' | 'unlocking' | 'leaving' | 'over';

/** To read the voucher, in milliseconds. */
const TIME_TO_READ = 3000;

/** Enables the card once the customer has had time to read, and closes the screen in any case. */
export function useTripToShop(hasVoucher: boolean) {
  const navigation = useNavigation();
  const close = useCloseScreen();
  const { onUnlockPress } = useUnlockPress({ hasVoucher });
  const [stage, setStage] = useState<Stage>('reading');

  const unlock = async () => {
    setStage('unlocking');
    const isUnlocked = await onUnlockPress();
    setStage(isUnlocked ? 'leaving' : 'over');
  };

  const goOn = useEffectEvent(() => (stage === 'reading' ? unlock() : close()));
  useEffect(() => {
    if (stage === 'unlocking') return;
    // After the unlock this screen stays for a second, until the shop's page has come in front of it.
    const waits = { reading: hasVoucher ? TIME_TO_READ : 0, leaving: 1000, over: 0 };
    const timer = setTimeout(() => goOn(), waits[stage]);
    return () => clearTimeout(timer);
  }, [stage, hasVoucher]);

  // A customer who leaves before the card is being enabled doesn't want it any more: the screen closes.
  useScreenLeft(() => {
    if (stage === 'reading') close();
  });
  useBackgroundState(undefined, () => {
    if (navigation.isFocused()) close();
  });
}
