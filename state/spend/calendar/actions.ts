import { createAction } from '@reduxjs/toolkit';
import type { CalendarViewType } from '@/shared/domain/payment';

export const setCalendarViewType = createAction<CalendarViewType>('@SPEND/SET_CALENDAR_VIEW_TYPE');

export const setAllViewDate = createAction<string>('@SPEND/SET_ALL_VIEW_DATE');

export const setDailyViewDate = createAction<string>('@SPEND/SET_DAILY_VIEW_DATE');

export const setWeeklyViewDate = createAction<string>('@SPEND/SET_WEEKLY_VIEW_DATE');

export const setMonthlyViewDate = createAction<string>('@SPEND/SET_MONTHLY_VIEW_DATE');

export const setVisibleMonth = createAction<string>('@SPEND/SET_VISIBLE_MONTH');

export const setCalendarOpen = createAction<boolean>('@SPEND/SET_CALENDAR_OPEN');

export const setCustomPeriodSelected = createAction<boolean>('@SPEND/SET_CUSTOM_PERIOD_SELECTED');

export const setSelectedPeriodStartDate = createAction<string>('@SPEND/SET_SELECTED_PERIOD_START_DATE');

export const setSelectedPeriodEndDate = createAction<string>('@SPEND/SET_SELECTED_PERIOD_END_DATE');
