import { useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import { authCustomerSelector } from '@/state/auth/selectors';
import { totalOverdueAmountSelector } from '@/state/customer/purchaseSelectors';
import { cardCta } from '@/ui/banners/bannerEvents';
import { DarkBanner } from '@/ui/banners/DarkBanner';
import type { DashboardBanner } from '@/ui/banners/DashboardBanner';
import { useIntercom } from '@/ui/help/useIntercom';
import { draBlockMessages as messages } from './messages';

/** The banner for customers with overdue payments whose debt was handed to a collection agency. */
export function useDRABlockBanner(): DashboardBanner | undefined {
  const { formatMessage } = useIntl();
  const { openIntercomArticle } = useIntercom();
  const isOverdue = Boolean(useSelector(totalOverdueAmountSelector));
  const isInCollection = useSelector(authCustomerSelector)?.dra === true;
  if (!isOverdue || !isInCollection) return;

  const banner = (
    <DarkBanner
      iconName="ExclamationMarkCircle"
      title={messages.cardTitle}
      description={messages.cardMessage}
      ctaProps={{
        title: messages.buttonText,
        onPress: () => openIntercomArticle({ articleName: 'DRA_FAQ' }),
        tracking: cardCta(
          formatMessage(messages.cardTitle),
          formatMessage(messages.cardMessage),
          formatMessage(messages.buttonText),
        ),
        testID: 'dra-block-banner-more-button',
      }}
      testID="dra-block-banner"
    />
  );
  return { Component: () => banner, blockScreen: true };
}
