import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import { commonMessages } from '@/i18n/commonMessages';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { toast } from '@/shared/device/toast';
import { customerSpendSelector } from '@/state/customer/selectors';
import { useLDFlag } from '@/state/flags/useLDFlag';
import type { ECJDrawer } from './drawer/ECJDrawer';

/**
 * Loads the drawer's code, which isn't part of the first script, before the first tap on a shop. A lazy component would
 * make that tap wait even if the code is there.
 */
export function useDrawer(isWanted: boolean, onFailure: () => void) {
  const [Drawer, setDrawer] = useState<typeof ECJDrawer>();
  const isNewFlowOn = useLDFlag(BooleanFlag.NEW_ECJ_FLOW_ENABLED);
  const canShop = useSelector(customerSpendSelector) !== undefined;
  const isDue = isWanted || Boolean(isNewFlowOn && canShop);
  const { formatMessage } = useIntl();

  const failed = useEffectEvent(() => {
    if (!isWanted) return;
    toast.error(formatMessage(commonMessages.genericErrorMessage));
    onFailure();
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a tap tries again what could not be loaded before.
  useEffect(() => {
    if (Drawer || !isDue) return;
    import('./drawer/ECJDrawer').then(
      (module) => setDrawer(() => module.ECJDrawer),
      () => failed(),
    );
  }, [Drawer, isDue, isWanted]);

  return Drawer;
}
