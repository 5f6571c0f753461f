import { useState } from 'react';
import { BrowserInfoPage } from '@/domains/three-ds/BrowserInfoPage';
import { type BrowserInfo, SEVERAL_PURCHASES } from '@/state/spend/payNow/types';
import { DrawerBodyV2, type PayMultipleOrder } from './DrawerBodyV2';
import { PayNowSheet, type PayNowSheetProps } from './PayNowSheet';
import { useReopening } from './useReopening';

interface PayNowBottomSheetNewProps extends PayNowSheetProps {
  /** The instalments that are ticked in the list, and their sum. */
  order: PayMultipleOrder;
}

/** Pays just those instalments that the customer has ticked. */
export function PayNowBottomSheetNew({ ref, order, onOpen, onClose }: PayNowBottomSheetNewProps) {
  const [browserInfo, setBrowserInfo] = useState<BrowserInfo>();
  useReopening({ subject: SEVERAL_PURCHASES, isPaidOff: order.amount === 0, reopen: onOpen });
  return (
    <>
      <BrowserInfoPage onCollected={setBrowserInfo} />
      <PayNowSheet ref={ref} subject={SEVERAL_PURCHASES} onClose={onClose}>
        <DrawerBodyV2 order={order} browserInfo={browserInfo} onClose={onClose} />
      </PayNowSheet>
    </>
  );
}
