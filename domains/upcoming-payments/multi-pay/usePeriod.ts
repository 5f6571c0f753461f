import { format } from 'date-fns';
import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { readDate } from '@/shared/domain/dates';
import { setCustomPeriodSelected, setVisibleMonth } from '@/state/spend/calendar/actions';
import {
  customPeriodSelectedSelector,
  selectedPeriodEndDateSelector,
  selectedPeriodStartDateSelector,
} from '@/state/spend/calendar/selectors';
import { type Period, periodFrom } from './listedDays';
import { DAYS_AHEAD, PredefinedPaymentFilter } from './PredefinedPaymentFilter';

/** The days that are listed: the next 7, 14 or 30, or those that the customer has picked in the calendar. */
export function usePeriod(today: string) {
  const dispatch = useDispatch();
  const [activeFilter, setActiveFilter] = useState<PredefinedPaymentFilter>(
    PredefinedPaymentFilter.ThirtyDays,
  );
  const isPicked = useSelector(customPeriodSelectedSelector);
  const start = useSelector(selectedPeriodStartDateSelector);
  const end = useSelector(selectedPeriodEndDateSelector);
  const period = isPicked ? { start, end } : periodFrom(today, DAYS_AHEAD[activeFilter]);

  const reset = () => {
    dispatch(setCustomPeriodSelected(false));
    dispatch(setVisibleMonth(today));
  };
  const chooseFilter = (filter: PredefinedPaymentFilter) => {
    setActiveFilter(filter);
    reset();
  };
  return {
    period,
    title: titleOf(period),
    activeFilter: isPicked ? undefined : activeFilter,
    chooseFilter,
    reset,
  };
}

/** Such as "5 Mar - 4 Apr 2024". */
function titleOf({ start, end }: Period): string {
  const last = format(readDate(end), 'd MMM yyyy');
  return start === end ? last : `${format(readDate(start), 'd MMM')} - ${last}`;
}
