import { useEffect, useEffectEvent, useState } from 'react';
import { mixpanelTrack } from '@/services/analytics';
import type { Transaction } from '@/shared/domain/customerRecords';
import { TrackingContext, TrackingEventType } from '@/shared/domain/tracking';
import { useIsSettled } from '@/ui/hooks/useIsSettled';
import type { PayOptionName } from './options/PayOption';
import { useOfferedOptions } from './options/useOfferedOptions';
import { PayNowStep } from './PayNowStep';
import { trackingPropsOf } from './trackingProps';

/** How the customer pays, and how far they have come. An option that the latest figures rule out is chosen no more. */
export function usePayOption(transaction: Transaction | undefined, firstOption: PayOptionName | undefined) {
  const { options, automatic } = useOfferedOptions(transaction);
  const [chosen, setChosen] = useState(firstOption);
  const [step, setPayNowStep] = useState<PayNowStep>(
    firstOption ? PayNowStep.WAY_TO_PAY_SELECTED : PayNowStep.SELECT_WAY_TO_PAY,
  );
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

  // The rows move when the choice takes the wallet's button away: the second tap of a double tap meets another one.
  const tapOption = (option: PayOptionName) => {
    if (isSettled) selectOption(option);
  };

  const selectForCustomer = useEffectEvent(() => {
    if (automatic && !selected) selectOption(automatic);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: whenever there is another one.
  useEffect(() => selectForCustomer(), [automatic]);

  return { options, selected, selectOption: tapOption, payNowStep, setPayNowStep };
}
