import { useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { useSelector } from 'react-redux';
import { getInstalmentsCustomerLedgersForPayNowMulti } from '@/shared/domain/instalments';
import { getInstalmentsTotalDueAmount } from '@/shared/domain/purchaseLists';
import { instalmentDaysSelector, openInstallmentsSelector } from '@/state/customer/purchaseSelectors';
import { customerCurrencySelector } from '@/state/customer/selectors';
import { daysWithin, pastDays, periodFrom } from './listedDays';
import { DAYS_AHEAD, PredefinedPaymentFilter } from './PredefinedPaymentFilter';
import { calculateAmountFromSelectedPayments, flattenInstalments } from './paymentSchedules';
import { usePeriod } from './usePeriod';
import { useTicks } from './useTicks';

/** The instalments of a period, and the order to pay for those that are ticked. */
export function useMultiPay(today: string, isPaying: boolean) {
  const currency = useSelector(customerCurrencySelector);
  const instalments = useSelector(instalmentDaysSelector);
  const open = useSelector(openInstallmentsSelector);
  const { period, title, activeFilter, chooseFilter, reset } = usePeriod(today);
  // `days` stays the same while instalments are ticked, so that the list only renders the rows that change.
  const days = useMemo(
    () => [...pastDays(instalments, today), ...daysWithin(instalments, today, period)],
    [instalments, today, period],
  );
  const listed = flattenInstalments(days);

  const owed = flattenInstalments(instalments)
    .map(({ transactionId, scheduleNumber, scheduleAmount }) =>
      [transactionId, scheduleNumber, scheduleAmount].join(' '),
    )
    .join();
  const ticks = useTicks({
    instalments: listed,
    version: [period.start, period.end, owed].join(),
    isPaying,
  });
  const { tickAll } = ticks;

  // A period that the customer has picked is dropped when what they owe changes.
  const pickedFor = useRef<string>(undefined);
  const resetPeriod = useEffectEvent(reset);
  useEffect(() => {
    if (isPaying || pickedFor.current === owed) return;
    pickedFor.current = owed;
    resetPeriod();
  }, [owed, isPaying]);

  const selected = listed.filter(ticks.isTicked);
  return {
    period,
    title,
    activeFilter,
    chooseFilter: (filter: PredefinedPaymentFilter) => {
      chooseFilter(filter);
      tickAll();
    },
    instalments,
    days,
    ticks,
    order: {
      amount: calculateAmountFromSelectedPayments(selected, open),
      currency,
      customerLedgers: getInstalmentsCustomerLedgersForPayNowMulti(selected) ?? [],
    },
    tabs: Object.values(PredefinedPaymentFilter).map((id) => ({
      id,
      days: DAYS_AHEAD[id],
      amount: getInstalmentsTotalDueAmount(daysWithin(instalments, today, periodFrom(today, DAYS_AHEAD[id]))),
    })),
  };
}
