import { useDispatch, useSelector } from 'react-redux';
import { getLast4CardNumberDigits } from '@/domains/card/cardNumber';
import type { CustomerLedgerToPay } from '@/shared/domain/instalments';
import { formatCurrency } from '@/shared/domain/money';
import { PaymentOptionsMultiple } from '@/shared/domain/payment';
import { getButtonTappedProperties, TrackingContext } from '@/shared/domain/tracking';
import { useDebitCard } from '@/state/customer/useDebitCard';
import { payEarly } from '@/state/spend/payNow/actions';
import { payNowLoadingSelector } from '@/state/spend/payNow/selectors';
import { type BrowserInfo, SEVERAL_PURCHASES } from '@/state/spend/payNow/types';
import { Button } from '@/ui/controls/Button';
import { useIsSettled } from '@/ui/hooks/useIsSettled';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { useCardRelink } from './buttons/useCardRelink';
import { usePayNowCvv } from './buttons/usePayNowCvv';
import { VGSCVCInputBox } from './cvc/VGSCVCInputBox';
import { FiguresMissing } from './FiguresMissing';
import { payNowMessages as messages } from './messages';
import { NextStep } from './NextStep';
import { PaymentOutcomeV2 } from './PaymentOutcomeV2';
import { upcomingPurchasesPayNowCommonTrackingProps } from './trackingProps';
import { useLatestFigures } from './useLatestFigures';
import { usePaymentOf } from './usePaymentOf';
import { usePaymentStep } from './usePaymentStep';

export interface PayMultipleOrder {
  amount: number;
  currency: string;
  customerLedgers: CustomerLedgerToPay[];
}

interface DrawerBodyV2Props {
  order: PayMultipleOrder;
  browserInfo: BrowserInfo | undefined;
  onClose: () => void;
}

/** The content of the payment sheet: the customer confirms the sum and the card, and then sees the outcome. */
export function DrawerBodyV2({ order, browserInfo, onClose }: DrawerBodyV2Props) {
  const dispatch = useDispatch();
  const payment = usePaymentOf(SEVERAL_PURCHASES);
  const { isUpToDate, hasFailed, refresh } = useLatestFigures(SEVERAL_PURCHASES);
  const isBusy = useSelector(payNowLoadingSelector);
  const { skipCVVStep } = usePayNowCvv();
  const { needToLinkCardAgain, isLoading, linkCardAgain } = useCardRelink();
  const [card] = useDebitCard();
  const { step, setStep, isSeen, news } = usePaymentStep<'confirm' | 'code'>(
    'confirm',
    JSON.stringify(order),
  );
  // "Confirm" comes up where "Try again" was, so a tap may still be meant for that.
  const isSettled = useIsSettled(hasFailed ? 'failed' : step, true);

  if (payment?.outcome) return <PaymentOutcomeV2 {...payment} outcome={payment.outcome} onClose={onClose} />;
  if (!payment && (hasFailed || order.amount === 0)) {
    return (
      <FiguresMissing hasFailed={hasFailed} isUpToDate={isUpToDate} onRetry={refresh} onClose={onClose} />
    );
  }

  const pay = () => {
    if (!browserInfo) return;
    const { customerLedgers, ...sum } = order;
    dispatch(
      payEarly({
        ...sum,
        subject: SEVERAL_PURCHASES,
        by: skipCVVStep ? 'card' : 'card with code',
        request: { paymentAmount: sum.amount.toFixed(2), customerLedgers, browserInfo },
      }),
    );
  };
  const confirm = () => {
    // This option keeps the ticks in the list as they are when the sheet opens again.
    if (needToLinkCardAgain) linkCardAgain(SEVERAL_PURCHASES, PaymentOptionsMultiple.PaySelectedPeriod);
    else if (skipCVVStep) pay();
    else setStep('code');
  };
  const isReady = isUpToDate && isSeen && !isLoading && !isBusy && browserInfo !== undefined;
  // Most answers come in the half second in which no tap counts. The spinner shows only if one takes longer.
  const readiness = { settling: !isReady || !isSettled, activity: !isReady && isSettled };
  const amount = formatCurrency(order.currency, order.amount);
  return (
    <Box mh="m" gap={24}>
      <NextStep news={news}>
        <FormattedMessage
          {...messages.makeAPaymentOf}
          values={{ amount }}
          type="Title1"
          center
          role="heading"
        />
      </NextStep>
      {step === 'code' ? (
        <NextStep>
          <VGSCVCInputBox />
          <Button
            title={messages.done}
            onPress={pay}
            {...readiness}
            testID="pay-now-multi-bottom-modal-button"
          />
        </NextStep>
      ) : (
        <>
          <FormattedMessage
            {...messages.takeThisPaymentFromCard}
            values={{ cardEnding: getLast4CardNumberDigits(card?.cardNumber) }}
            center
          />
          <Box gap={8}>
            <Button
              title={messages.confirm}
              onPress={confirm}
              {...readiness}
              tracking={tapped(TrackingContext.PURCHASE_UPCOMING_PAY_NOW_CONFIRM)}
              testID="pay-now-multi-bottom-modal-confirm-payment"
            />
            <Button
              title={messages.cancel}
              variant="text"
              onPress={onClose}
              tracking={tapped(TrackingContext.PURCHASE_UPCOMING_PAY_NOW_CANCEL)}
              testID="pay-now-multi-bottom-modal-cancel-payment"
            />
          </Box>
        </>
      )}
    </Box>
  );
}

const tapped = (event_name: string) =>
  getButtonTappedProperties({ event_name, ...upcomingPurchasesPayNowCommonTrackingProps });
