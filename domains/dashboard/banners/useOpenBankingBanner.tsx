import { useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { TrackingContext } from '@/shared/domain/tracking';
import {
  customerOpenBankingAllowedSelector,
  customerOpenBankingConnectedSelector,
} from '@/state/customer/selectors';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { VIEWED_ITEM } from '@/state/viewed/types';
import { storefront, trackBanner } from '@/ui/banners/bannerEvents';
import type { DashboardBanner } from '@/ui/banners/DashboardBanner';
import { LightBanner } from '@/ui/banners/LightBanner';
import { useOpenBankingStart } from '../useOpenBankingStart';
import { openBankingBannerMessages as messages } from './messages';

export function useOpenBankingBanner(): DashboardBanner | undefined {
  const { formatMessage } = useIntl();
  const openStart = useOpenBankingStart();
  const isOffered = useLDFlag(BooleanFlag.OPEN_BANKING_V2);
  const isAllowed = useSelector(customerOpenBankingAllowedSelector);
  const isConnected = useSelector(customerOpenBankingConnectedSelector);
  if (!openStart || !isOffered || !isAllowed || isConnected) return;

  const tryNow = () => {
    trackBanner(TrackingContext.BANNER_OPEN_BANKING);
    openStart();
  };
  const banner = (
    <LightBanner
      iconName="Bell"
      title={messages.unlockHigherSpending}
      description={messages.connectBankAccount}
      ctaProps={{
        title: messages.linkNow,
        onPress: tryNow,
        tracking: {
          eventName: TrackingContext.STOREFRONT_LINK_OPEN_BANKING_BANNER,
          params: { ...storefront, button_text: formatMessage(messages.linkNow) },
        },
        testID: 'open-banking-banner-cta',
      }}
      item={VIEWED_ITEM.OPEN_BANKING_BANNER}
      dismiss={messages.dismiss}
      onDismiss={() => mixpanelTrack(TrackingContext.STOREFRONT_OPEN_BANKING_BANNER_DISMISS, storefront)}
      bannerHeight={80}
      swipeTestID="open-banking-banner"
    />
  );
  return { Component: () => banner };
}
