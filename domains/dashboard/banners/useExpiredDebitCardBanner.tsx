import { useNavigation } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { useDispatch } from 'react-redux';
import { TrackingContext } from '@/shared/domain/tracking';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { fetchDebitCardDetails } from '@/state/customer/actions';
import { useDebitCard } from '@/state/customer/useDebitCard';
import { VIEWED_ITEM } from '@/state/viewed/types';
import { cardCta, trackBanner } from '@/ui/banners/bannerEvents';
import { DarkBanner } from '@/ui/banners/DarkBanner';
import type { DashboardBanner } from '@/ui/banners/DashboardBanner';
import { LightBanner } from '@/ui/banners/LightBanner';
import { useBackgroundState } from '@/ui/hooks/useBackgroundState';
import { useNavigationListener } from '../behaviour/useNavigationListener';
import { cardExpiryMessages as messages } from './messages';
import { monthsUntilExpiry } from './monthsUntilExpiry';

/** Both ask for a new debit card: `expiresSoon` if the old one expires this month or next, `expired` if it has. */
export function useExpiredDebitCardBanner(): { expiresSoon?: DashboardBanner; expired?: DashboardBanner } {
  const dispatch = useDispatch();
  const { formatMessage } = useIntl();
  const [card] = useDebitCard();
  const monthsLeft = monthsUntilExpiry(card?.cardExpDate, new Date());
  const isDue = monthsLeft !== undefined && monthsLeft <= 1;
  const { isFocused } = useNavigation();
  // The customer may have replaced the card on another device.
  const askAnew = () => {
    if (isDue) dispatch(fetchDebitCardDetails.start({ silent: true }));
  };
  useNavigationListener('focus', askAnew);
  // The form for a new card may lie above this screen. It compares the linked card with the former one.
  useBackgroundState(() => {
    if (isFocused()) askAnew();
  });
  if (!isDue) return {};

  const isExpired = monthsLeft < 0;
  const description = isExpired ? messages.cardMessageExpired : messages.cardMessageExpireSoon;
  const update = () => {
    navigate(...destinations.updateCard);
    trackBanner(
      isExpired ? TrackingContext.BANNER_CARD_EXPIRED : TrackingContext.BANNER_ONE_MONTH_UNTIL_CARD_EXPIRE,
    );
  };
  const notice = {
    title: messages.cardTitle,
    description,
    ctaProps: {
      title: messages.buttonText,
      onPress: update,
      tracking: cardCta(
        formatMessage(messages.cardTitle),
        formatMessage(description),
        formatMessage(messages.buttonText),
      ),
      testID: 'btn-present-card-expire',
    },
  };
  if (isExpired) {
    const banner = <DarkBanner {...notice} iconName="ExclamationMarkCircle" testID="card-expired-banner" />;
    return { expired: { Component: () => banner, blockScreen: true } };
  }
  const banner = (
    <LightBanner
      {...notice}
      iconName="Bell"
      item={VIEWED_ITEM.DEBIT_CARD_SOON_WILL_EXPIRE_BANNER}
      dismiss={messages.dismiss}
      testID="card-expire-soon-banner"
      swipeTestID="card-expire-soon-banner"
    />
  );
  return { expiresSoon: { Component: () => banner } };
}
