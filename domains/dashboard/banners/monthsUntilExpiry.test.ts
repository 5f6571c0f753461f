import { monthsUntilExpiry } from './monthsUntilExpiry';

test.each([
  ['05/25', 0],
  ['0625', 1],
  ['01/26', 8],
  ['04/25', -1],
  ['12/24', -5],
  [undefined, undefined],
  ['soon', undefined],
])('in May 2025 a card until %s has %s months left', (cardExpDate, left) => {
  expect(monthsUntilExpiry(cardExpDate, new Date(2025, 4, 31))).toBe(left);
});
