import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { mixpanelTrack } from '@/services/analytics';
import { formatCurrency } from '@/shared/domain/money';
import { Status3ds } from '@/shared/domain/payment';
import { TrackingContext, TrackingEventType } from '@/shared/domain/tracking';
import type { EarlyPayment } from '@/state/spend/payNow/types';
import { FeedbackBox } from '@/ui/feedback/FeedbackBox';
import { Icon } from '@/ui/icons/Icon';
import { TextValueWithIntl } from '@/ui/text/TextValue';
import { describeFailure } from './describeFailure';
import { outcomeMessages as messages } from './messages';
import { PaymentFailure } from './PaymentFailure';

interface PaymentOutcomeProps extends Required<Pick<EarlyPayment, 'amount' | 'currency' | 'outcome'>> {
  /** Sent with the analytics event about the outcome. */
  trackingProps: { screen_name: string; retailer?: string };
}

/** Tells the customer how a payment ended. */
export function PaymentOutcome({ amount, currency, outcome, trackingProps }: PaymentOutcomeProps) {
  const { formatMessage } = useIntl();
  const isPaid = outcome.status === Status3ds.CREATED;

  const track = useEffectEvent(() => {
    const event = isPaid ? `${TrackingContext.PAY_NOW}_successful` : TrackingContext.PAYMENT_UNSUCCESSFUL;
    // After a wallet's failure the customer reads "Please contact support", which is no reason.
    const { title, message } = describeFailure({ ...outcome, walletError: false });
    mixpanelTrack(`${trackingProps.screen_name}_${event}`, {
      ...trackingProps,
      event_type: TrackingEventType.MODAL_VIEW,
      ...(!isPaid && {
        reason_title: outcome.title ?? TextValueWithIntl(title, formatMessage),
        reason_message: outcome.message ?? TextValueWithIntl(message, formatMessage),
      }),
    });
  });
  useEffect(() => track(), []);

  if (!isPaid) return <PaymentFailure outcome={outcome} />;
  return (
    <FeedbackBox
      icon={<Icon name="CheckMarkCircle" size={55} color="green" colorMode="dark" />}
      title={messages.successTitle}
      message={formatMessage(messages.thanksForPayment, { amount: formatCurrency(currency, amount) })}
    />
  );
}
