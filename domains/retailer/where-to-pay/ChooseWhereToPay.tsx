import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { PurchaseUnlockChannel } from '@/shared/domain/purchase';
import { TrackingContext, TrackingScreenName } from '@/shared/domain/tracking';
import { customerInStoreAvailableSelector } from '@/state/customer/selectors';
import { commonPurchaseTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';
import { setPurchaseUnlockChannel } from '@/state/spend/unlock/actions';
import { retailerPurchaseUnlockChannelSelector } from '@/state/spend/unlock/selectors';
import { Box } from '@/ui/layout/Box';
import { SelectableBoxType } from '@/ui/layout/SelectableBoxType';
import { CenteredFormattedMessage } from '@/ui/text/CenteredFormattedMessage';
import { whereToPayMessages as messages } from './messages';
import { PayInstoreTab } from './PayInstoreTab';
import { PayOnlineTab } from './PayOnlineTab';

const { ONLINE, INSTORE } = PurchaseUnlockChannel;

interface ChooseWhereToPayProps {
  /** The data for the purchase could not be loaded. */
  error: boolean;
}

/** Asks where the customer will pay with Varbo Anywhere: online or in a store. */
export function ChooseWhereToPay({ error }: ChooseWhereToPayProps) {
  const dispatch = useDispatch();
  const channel = useSelector(retailerPurchaseUnlockChannelSelector);
  const inStoreAvailable = useSelector(customerInStoreAvailableSelector);
  const purchase = useSelector(commonPurchaseTrackingPropertiesSelector);

  useEffect(() => {
    if (channel === INSTORE && inStoreAvailable === false) dispatch(setPurchaseUnlockChannel(ONLINE));
  }, [dispatch, channel, inStoreAvailable]);

  const tabFor = (place: PurchaseUnlockChannel, word: string) => ({
    selected: channel === place,
    disabled: error,
    onTabPress: () => dispatch(setPurchaseUnlockChannel(place)),
    trackingProperties: {
      event_name: TrackingContext.ECJ_LOCATION_SELECTION,
      type: SelectableBoxType.SingleRadio,
      values_selected: word,
      screen_name: TrackingScreenName.SELECT_PAYMENT_LOCATION,
      ...purchase,
    },
  });

  return (
    <Box ph="m" pv="l" opacity={error ? 0.45 : 1}>
      <CenteredFormattedMessage {...messages.whereToPay} type="Title3" role="heading" mb="s" />
      <PayOnlineTab {...tabFor(ONLINE, 'online')} testID="pay-online-tab" />
      <PayInstoreTab {...tabFor(INSTORE, 'in store')} testID="pay-instore-tab" />
    </Box>
  );
}
