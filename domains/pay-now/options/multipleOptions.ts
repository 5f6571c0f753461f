import { PaymentOptionsMultiple } from '@/shared/domain/payment';
import type { instalmentsTotalDueNumberSelector } from '@/state/customer/purchaseSelectors';
import { optionMessages as messages } from '../messages';
import type { PayOption } from './PayOption';

type Totals = ReturnType<typeof instalmentsTotalDueNumberSelector>;

/** How several purchases can be paid. No two ways come to the same sum. */
export function multipleOptions({
  overdueTotalDueNumber: overdue,
  selectedPeriodTotalDueNumber: ofPeriod,
  allTotalDueNumber: all,
}: Totals): PayOption[] {
  const options = [
    {
      option: PaymentOptionsMultiple.PayOverdue,
      text: messages.payOverdue,
      amount: overdue,
      testID: 'pay-now-multiple-overdue-option-button',
    },
    {
      option: PaymentOptionsMultiple.PaySelectedPeriod,
      text: messages.paySelectedPeriod,
      amount: ofPeriod,
      testID: 'pay-now-multiple-selected-instalments-option-button',
    },
    {
      option: PaymentOptionsMultiple.PayAllOutstanding,
      text: messages.payTotalOutstanding,
      amount: all,
      testID: 'pay-now-multiple-all-instalments-option-button',
    },
  ];
  const isSaidElsewhere: Record<PaymentOptionsMultiple, boolean> = {
    [PaymentOptionsMultiple.PayOverdue]: overdue === all,
    [PaymentOptionsMultiple.PaySelectedPeriod]: ofPeriod === all || ofPeriod === overdue,
    [PaymentOptionsMultiple.PayAllOutstanding]: false,
  };
  return options.filter(({ option, amount }) => amount !== 0 && !isSaidElsewhere[option]);
}

/** Preselects paying everything if all of it is overdue, or if the chosen period contains either nothing or all. */
export function automaticOption({
  overdueTotalDueNumber: overdue,
  selectedPeriodTotalDueNumber: ofPeriod,
  allTotalDueNumber: all,
}: Totals): PaymentOptionsMultiple | undefined {
  const isAllThereIs = ofPeriod === 0 || ofPeriod === all;
  return all > 0 && (isAllThereIs || overdue === all) ? PaymentOptionsMultiple.PayAllOutstanding : undefined;
}
