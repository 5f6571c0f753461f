import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { useDispatch, useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { CountryCode } from '@/shared/domain/country';
import { formatCurrencyAsWholeNumber } from '@/shared/domain/money';
import { TrackingContext } from '@/shared/domain/tracking';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { useFetchMissing } from '@/shared/store/useFetchMissing';
import { fetchPromoInfo } from '@/state/app/actions';
import { appPromoInfoReferrerAmountSelector } from '@/state/app/selectors';
import { useCountry } from '@/state/app/useCountry';
import { fetchTransactionHistory } from '@/state/customer/actions';
import { hasPaidOffSelector } from '@/state/customer/purchaseSelectors';
import { customerCurrencySelector } from '@/state/customer/selectors';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { VIEWED_ITEM } from '@/state/viewed/types';
import { cardCta, trackBanner } from '@/ui/banners/bannerEvents';
import type { DashboardBanner } from '@/ui/banners/DashboardBanner';
import { LightBanner } from '@/ui/banners/LightBanner';
import { referAFriendBannerMessages as messages } from './messages';

/** For customers who have paid off a purchase. Not in the US. */
export function useReferAFriendBanner(): DashboardBanner | undefined {
  const dispatch = useDispatch();
  const { formatMessage } = useIntl();
  const { countryCode } = useCountry();
  const isOffered = useLDFlag(BooleanFlag.SHOW_REFERRAL);
  const hasPaidOff = useSelector(hasPaidOffSelector);
  const currency = useSelector(customerCurrencySelector);
  const reward = useSelector(appPromoInfoReferrerAmountSelector);

  useEffect(() => {
    dispatch(fetchTransactionHistory.start({ page: 1 }));
  }, [dispatch]);

  const isDue = isOffered && hasPaidOff && countryCode !== CountryCode.US;
  useFetchMissing(fetchPromoInfo, Boolean(isDue) && reward === undefined);
  if (!isDue || reward === undefined) return;
  const refer = () => {
    navigate(...destinations.referAFriend);
    trackBanner(TrackingContext.BANNER_REFER_A_FRIEND);
  };
  const banner = (
    <LightBanner
      iconName="Bell"
      title={messages.cardTitle}
      description={formatMessage(messages.cardMessage, {
        amount: formatCurrencyAsWholeNumber(currency, reward),
      })}
      ctaProps={{
        title: messages.buttonText,
        onPress: refer,
        tracking: cardCta('Refer a friend to Varbo', 'Earn {amount} in Varbo Rewards', 'Refer'),
        testID: 'btn-present-refer-a-friend',
      }}
      item={VIEWED_ITEM.REFER_A_FRIEND_BANNER}
      dismiss={messages.dismiss}
      testID="refer-a-friend-banner"
      swipeTestID="refer-a-friend-banner-swipable"
    />
  );
  return { Component: () => banner };
}
