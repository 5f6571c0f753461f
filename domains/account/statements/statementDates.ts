import { format } from 'date-fns';
import { readDate } from '@/shared/domain/dates';
import type { AnnualStatement } from '@/state/spend/statements/types';

/** For example "01 Sep 2022". */
export const REGISTRATION_DATE_FORMAT = 'dd MMM yyyy';
/** For example "31st August 2023". */
export const LIMIT_DATE_FORMAT = 'do MMMM yyyy';

/** The year that a statement is about. */
export type StatementPeriod = Pick<AnnualStatement, 'startDate' | 'endDate'>;

/** For example "01 Sep 2022 - 31 Aug 2023". The text can wrap between the two dates, but not within one. */
export const formatPeriod = ({ startDate, endDate }: StatementPeriod) =>
  [startDate, endDate]
    .map((date) => format(readDate(date), REGISTRATION_DATE_FORMAT).replaceAll(' ', '\u00A0'))
    .join(' - ');
