import { calculateLoanPaymentBreakdown } from '@/shared/domain/loanBreakdown';

/** Each value is also the key of the unit's text in `chartMessages`. */
export const TimeUnit = { WEEKS: 'weeks', MONTHS: 'months' } as const;
export type TimeUnit = (typeof TimeUnit)[keyof typeof TimeUnit];

/** Says when each part of a purchase is paid. */
export interface LoanChartData {
  instalments: {
    /** In percent, one for each payment. */
    fractions: number[];
    /** When each payment is due, counted from today. */
    periods: number[];
    time_unit: TimeUnit;
  };
}

const QUARTER = 0.25;

const fractionsOf = (downPayment: number) =>
  calculateLoanPaymentBreakdown(0, downPayment).instalmentPercentages;

/** For the products that are paid off in six weeks. Some take half of the price at once, the others a quarter. */
export const weeksChart = (downPayment = QUARTER): LoanChartData => ({
  instalments: { fractions: fractionsOf(downPayment), periods: [0, 2, 4, 6], time_unit: TimeUnit.WEEKS },
});

export const monthsChart = (downPayment = QUARTER): LoanChartData => ({
  instalments: { fractions: fractionsOf(downPayment), periods: [0, 1, 2, 3], time_unit: TimeUnit.MONTHS },
});
