import { useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import { formatCurrency } from '@/shared/domain/money';
import { PurchaseType } from '@/shared/domain/purchase';
import { TrackingContext } from '@/shared/domain/tracking';
import { transactionDetailSelector } from '@/state/customer/purchaseSelectors';
import {
  customerAvailablePurchaseTypesSelector,
  customerCurrencySelector,
  customerSpendSelector,
} from '@/state/customer/selectors';
import type { RootState } from '@/state/rootState';
import { cardCta, trackBanner } from '@/ui/banners/bannerEvents';
import { DarkBanner } from '@/ui/banners/DarkBanner';
import type { DashboardBanner } from '@/ui/banners/DashboardBanner';
import { overduePaymentsMessages as messages } from './messages';

const allowedTypesSelector = (state: RootState) => customerAvailablePurchaseTypesSelector(state, 'allowed');

const PAY_NOW_LEFT = {
  description: messages.cardMessagePayIn1Available,
  reported:
    "You can still use Varbo to Pay now but you'll need to clear your balance of {amount} to Pay over 6 weeks.",
};
const NOTHING_LEFT = {
  description: messages.cardMessage,
  reported: 'You have overdue payments of {amount}. Pay off your balance to continue spending.',
};

export function useOverduePaymentsBanner(onCta?: () => void, hasButton = true): DashboardBanner | undefined {
  const { formatMessage } = useIntl();
  const customerCurrency = useSelector(customerCurrencySelector);
  const { totalOverdueAmount, currency = customerCurrency } = useSelector(transactionDetailSelector) ?? {};
  const canPayNow = useSelector(allowedTypesSelector).includes(PurchaseType.PAY_IN_1);
  const isSpendKnown = useSelector(customerSpendSelector) !== undefined;
  if (!totalOverdueAmount || !isSpendKnown) return;

  const { description, reported } = canPayNow ? PAY_NOW_LEFT : NOTHING_LEFT;
  const payNow = () => {
    if (!onCta) return;
    trackBanner(TrackingContext.BANNER_OVERDUE_PAYMENTS);
    onCta();
  };
  const banner = (
    <DarkBanner
      iconName="ExclamationMarkCircle"
      title={messages.cardTitle}
      description={formatMessage(description, { amount: formatCurrency(currency, totalOverdueAmount) })}
      ctaProps={
        hasButton && {
          title: messages.buttonText,
          onPress: payNow,
          tracking: cardCta('Action required: overdue payments', reported, 'Pay now'),
          testID: 'btn-present-overdue-payments-tasks',
        }
      }
      testID="overdue-payments-banner"
    />
  );
  return { Component: () => banner, blockScreen: !canPayNow };
}
