import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import { format } from 'date-fns';
import { CALENDAR_DATE_FORMAT } from '@/shared/domain/calendarDates';
import { CalendarViewType } from '@/shared/domain/payment';
import { payloadInto } from '@/state/payloadInto';
import type { SpendState } from '../types';
import {
  setAllViewDate,
  setCalendarOpen,
  setCalendarViewType,
  setCustomPeriodSelected,
  setDailyViewDate,
  setMonthlyViewDate,
  setSelectedPeriodEndDate,
  setSelectedPeriodStartDate,
  setVisibleMonth,
  setWeeklyViewDate,
} from './actions';
import type { CalendarState } from './types';

const today = format(new Date(), CALENDAR_DATE_FORMAT);

export const calendarState: CalendarState = {
  calendarViewType: CalendarViewType.ALL,
  allViewSelectedDate: today,
  dailyViewSelectedDate: today,
  weeklyViewSelectedDate: today,
  monthlyViewSelectedDate: today,
  visibleMonth: today,
  selectedPeriodStartDate: today,
  selectedPeriodEndDate: today,
  customPeriodSelected: false,
  calendarOpen: false,
};

export function addCalendarCases(builder: ActionReducerMapBuilder<SpendState>) {
  builder
    .addCase(setCalendarViewType, payloadInto('calendarViewType'))
    .addCase(setAllViewDate, payloadInto('allViewSelectedDate'))
    .addCase(setDailyViewDate, payloadInto('dailyViewSelectedDate'))
    .addCase(setWeeklyViewDate, payloadInto('weeklyViewSelectedDate'))
    .addCase(setMonthlyViewDate, payloadInto('monthlyViewSelectedDate'))
    .addCase(setVisibleMonth, payloadInto('visibleMonth'))
    .addCase(setSelectedPeriodStartDate, payloadInto('selectedPeriodStartDate'))
    .addCase(setSelectedPeriodEndDate, payloadInto('selectedPeriodEndDate'))
    .addCase(setCustomPeriodSelected, payloadInto('customPeriodSelected'))
    .addCase(setCalendarOpen, payloadInto('calendarOpen'));
}
