import { useEffect, useEffectEvent, useState } from 'react';
import { mixpanelTrack } from '@/services/analytics';
import type { Transaction } from '@/shared/domain/customerRecords';
import { TrackingContext, TrackingEventType } from '@/shared/domain/tracking';
import { useIsSettled } from '@/ui/hooks/useIsSettled';
import type { PayOptionName } from './options/PayOption';
import { useOfferedOptions } from './options/useOfferedOptions';
import { PayNowStep } from './PayNowStep';
import { trackingPropsOf } from './trackingProps';
import { usePaymentStep } from './usePaymentStep';

/** The chosen way to pay, and the step that is reached. An option that the latest figures rule out no longer counts. */
export function usePayOption(transaction: Transaction | undefined, firstOption: PayOptionName | undefined) {
  const { options, automatic } = useOfferedOptions(transaction);
  const [chosen, setChosen] = useState(firstOption);
  const sums = options.map(({ amount }) => amount).join();
  const {
    step,
    setStep: setPayNowStep,
    isSeen,
    news,
  } = usePaymentStep<PayNowStep>(PayNowStep.WAY_TO_PAY_SELECTED, sums);
  const selected = options.find(({ option }) => option === chosen);
  const isSettled = useIsSettled(chosen);
  const payNowStep = selected ? step : PayNowStep.SELECT_WAY_TO_PAY;

  const selectOption = (option: PayOptionName) => {
    setChosen(option);
    setPayNowStep(PayNowStep.WAY_TO_PAY_SELECTED);
    const place = trackingPropsOf(transaction);
    mixpanelTrack(`${place.screen_name}_${TrackingContext.MAKE_A_PAYMENT}_option_selected`, {
      ...place,
      event_type: TrackingEventType.OPTION_SELECT,
      option_category: option,
    });
  };

  // A choice can take the wallet's button away, so that the rows move: the second tap of a double tap doesn't count.
  const tapOption = (option: PayOptionName) => {
    if (isSettled) selectOption(option);
  };

  const selectForCustomer = useEffectEvent(() => {
    if (automatic && !selected) selectOption(automatic);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs again for each new automatic option.
  useEffect(() => selectForCustomer(), [automatic]);

  return { options, selected, selectOption: tapOption, payNowStep, setPayNowStep, isSeen, news };
}
