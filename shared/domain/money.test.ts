import { Currency } from './country';
import {
  formatCurrency,
  formatCurrencyAsWholeNumber,
  formatRewardsAmount,
  formatRewardsType,
  getCurrencySymbol,
  sumAmounts,
} from './money';

const { GBP, EUR, USD } = Currency;

test.each([
  [GBP, 1234.5, '£1,234.50'],
  [EUR, 1234.5, '€1,234.50'],
  [USD, 1234.5, '$1,234.50'],
  [GBP, 0, '£0.00'],
  [GBP, -5, '-£5.00'],
  [GBP, 0.005, '£0.01'],
  [GBP, 1.005, '£1.01'],
  [GBP, '12.5', '£12.50'],
  ['', 10, '£10.00'],
  ['840', 10, '$10.00'],
  ['978', 10, '€10.00'],
  ['392', 10, '£10.00'],
  ['GB', 10, '£10.00'],
  [GBP, null, ''],
  [USD, undefined, ''],
])('%s %s reads "%s"', (currency, amount, text) => {
  expect(formatCurrency(currency, amount)).toBe(text);
});

test.each([
  [USD, 25, '$25'],
  [USD, 25.5, '$25.50'],
  // An amount that comes as a text keeps its pennies.
  [GBP, '25', '£25.00'],
  [GBP, 1000000, '£1,000,000'],
  [EUR, null, ''],
])('%s %j reads "%s" where whole numbers have no pennies', (currency, amount, text) => {
  expect(formatCurrencyAsWholeNumber(currency, amount)).toBe(text);
});

test('each currency has its own symbol', () => {
  expect([GBP, EUR, USD].map(getCurrencySymbol)).toEqual(['£', '€', '$']);
});

test('rewards are written as money, as a percentage or as a plain number', () => {
  expect(formatRewardsType(5, 'AMOUNT', EUR)).toBe('€5');
  expect(formatRewardsType(5, 'PERCENT', EUR)).toBe('5%');
  expect(formatRewardsAmount(1234.5)).toBe('1,234.5');
  expect(formatRewardsAmount(undefined)).toBe('0');
});

test.each([
  [[], 0],
  [[0.1, 0.2], 0.3],
  [[33.33, 33.33, 33.34], 100],
  [[10.1, 20.2, -30.3], 0],
  [[8.325], 8.33],
  [[8.325, 8.325], 16.65],
  [[8.325, 8.325, 8.325], 24.98],
])('%j adds up to %d, to the penny', (amounts, total) => {
  expect(sumAmounts(amounts)).toBe(total);
});
