import { CalendarViewType } from '@/shared/domain/payment';
import type { RootState } from '@/state/rootState';

export const calendarViewTypeSelector = (state: RootState) => state.spend.calendarViewType;

export const calendarOpenSelector = (state: RootState) => state.spend.calendarOpen;

export const customPeriodSelectedSelector = (state: RootState) => state.spend.customPeriodSelected;

export const selectedPeriodStartDateSelector = (state: RootState) => state.spend.selectedPeriodStartDate;

export const selectedPeriodEndDateSelector = (state: RootState) => state.spend.selectedPeriodEndDate;

export const visibleMonthSelector = (state: RootState) => state.spend.visibleMonth;

const SELECTED_DATE = {
  [CalendarViewType.ALL]: 'allViewSelectedDate',
  [CalendarViewType.DAILY]: 'dailyViewSelectedDate',
  [CalendarViewType.WEEKLY]: 'weeklyViewSelectedDate',
  [CalendarViewType.MONTHLY]: 'monthlyViewSelectedDate',
} as const;

export const calendarDateSelector = (state: RootState) =>
  state.spend[SELECTED_DATE[state.spend.calendarViewType]];
