import { calculateLoanPaymentBreakdown } from './loanBreakdown';

test.each([
  [0.25, 4, [25, 25, 25, 25], [25, 50, 75, 100]],
  [0.5, 4, [50, 16.7, 16.7, 16.7], [50, 66, 83, 100]],
  [0.1, 4, [10, 30, 30, 30], [10, 40, 70, 100]],
  [1, 1, [100], [100]],
])('with %d down, %d payments are %j %%', (downPayment, instalments, instalmentPercentages, percentages) => {
  const breakdown = calculateLoanPaymentBreakdown(0, downPayment, instalments);
  expect(breakdown).toMatchObject({ instalmentPercentages, percentages });
});

test('the amount is split into the same shares', () => {
  expect(calculateLoanPaymentBreakdown(10.5, 0.25).amounts).toEqual([2.625, 2.6, 2.6, 2.6]);
});

test.each([0.2, 0.3, 0.35, 0.4, 0.55, 0.6, 0.7, 0.9])(
  'with %d down, exactly 100 percent is paid at the end',
  (part) => {
    expect(calculateLoanPaymentBreakdown(0, part).percentages.at(-1)).toBe(100);
  },
);
