import type { CalendarViewType } from '@/shared/domain/payment';

export interface CalendarState {
  /** All dates below are day keys such as "2024-05-31". */
  calendarViewType: CalendarViewType;
  allViewSelectedDate: string;
  dailyViewSelectedDate: string;
  weeklyViewSelectedDate: string;
  monthlyViewSelectedDate: string;
  visibleMonth: string;
  selectedPeriodStartDate: string;
  selectedPeriodEndDate: string;
  customPeriodSelected: boolean;
  calendarOpen: boolean;
}
