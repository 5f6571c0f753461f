import { useDispatch, useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { PaymentOptions } from '@/shared/domain/payment';
import { TrackingContext } from '@/shared/domain/tracking';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { payEarly } from '@/state/spend/payNow/actions';
import { payNowLoadingSelector } from '@/state/spend/payNow/selectors';
import { type PaymentMeans, SEVERAL_PURCHASES } from '@/state/spend/payNow/types';
import { Button } from '@/ui/controls/Button';
import { useIsSettled } from '@/ui/hooks/useIsSettled';
import { Box } from '@/ui/layout/Box';
import { PayNowStep } from '../PayNowStep';
import { trackingPropsOf } from '../trackingProps';
import { WalletPaymentButton } from '../wallet/WalletPaymentButton';
import { buttonMessages as messages } from './messages';
import { useCardRelink } from './useCardRelink';
import { type PaymentChoice, usePaymentOrder } from './usePaymentOrder';
import { usePayNowCvv } from './usePayNowCvv';

export interface PaymentButtonsProps extends PaymentChoice {
  payNowStep: PayNowStep;
  setPayNowStep: (step: PayNowStep) => void;
  /** The figures were fetched since the sheet opened. */
  isUpToDate: boolean;
}

const { MAKING_CUSTOM_PAYMENT, PROVIDE_CVV } = PayNowStep;

/** The buttons that pay. Where the amount or the card's code has to be typed, they lead there first. */
export function PaymentButtons({ payNowStep, setPayNowStep, isUpToDate, ...choice }: PaymentButtonsProps) {
  const { transaction, selectedPayOption, amountToPay } = choice;
  const dispatch = useDispatch();
  const has3ds = useLDFlag(BooleanFlag.PAYMENT_SERVICE_3DS_PAY_NOW_MOBILE);
  const order = usePaymentOrder(choice);
  const { skipCVVStep } = usePayNowCvv();
  const { needToLinkCardAgain, isLoading, linkCardAgain } = useCardRelink();
  const isBusy = useSelector(payNowLoadingSelector);
  const isSettled = useIsSettled(payNowStep, true);

  const steps: PayNowStep[] = [MAKING_CUSTOM_PAYMENT, PROVIDE_CVV];
  if (selectedPayOption === PaymentOptions.CustomPayment && !steps.includes(payNowStep)) {
    return (
      <Button
        title={messages.continue}
        onPress={() => setPayNowStep(MAKING_CUSTOM_PAYMENT)}
        testID="continue-button"
      />
    );
  }

  const pay = (by: PaymentMeans) => order && dispatch(payEarly({ ...order, by }));
  const confirmCard = () => {
    if (needToLinkCardAgain)
      linkCardAgain(transaction?.gpsTransactionId ?? SEVERAL_PURCHASES, selectedPayOption);
    else setPayNowStep(PROVIDE_CVV);
  };
  const isCodeTyped = payNowStep === PROVIDE_CVV;
  const asksForCard = has3ds && !isCodeTyped && (needToLinkCardAgain || !skipCVVStep);
  const next = asksForCard
    ? {
        title: messages.continue,
        onPress: confirmCard,
        event: TrackingContext.CONTINUE,
        testID: 'continue-pay-now-button',
      }
    : {
        title: messages.payNow,
        onPress: () => pay(isCodeTyped ? 'card with code' : 'card'),
        event: TrackingContext.PAY_NOW,
        testID: 'pay-now-button',
      };
  const { event, ...button } = next;
  const place = trackingPropsOf(transaction);
  const isWaiting = !isUpToDate || isBusy;
  const isCardWaiting = isWaiting || isLoading || !(asksForCard || order);
  return (
    <Box gap={16}>
      {has3ds && !isCodeTyped && (
        <WalletPaymentButton
          disabled={isSettled ? isWaiting || !order : amountToPay === 0}
          settling={!isSettled}
          onPay={() => pay('wallet')}
        />
      )}
      <Button
        {...button}
        titleType="HeadlineBold"
        disabled={amountToPay === 0}
        settling={isCardWaiting || !(asksForCard || isSettled)}
        // Most answers come in the half second in which no tap counts. The spinner shows only if one takes longer.
        activity={amountToPay > 0 && isCardWaiting && isSettled}
        trackingProperties={{ event_name: `${place.screen_name}_${event}`, ...place }}
      />
    </Box>
  );
}
