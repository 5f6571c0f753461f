import { formatCardNumber, formatPanNo, getLast4CardNumberDigits, tellCardNumber } from './cardNumber';

test('card numbers can be formatted even if digits are missing', () => {
  expect(['5390120000001001', '12345', undefined].map(formatPanNo)).toEqual([
    '5390  1200  0000  1001',
    '1234  5',
    '',
  ]);
  expect(['5390120000001001', '12', '', undefined].map(getLast4CardNumberDigits)).toEqual([
    '1001',
    '12',
    'XXXX',
    'XXXX',
  ]);
  expect(['5390120000001001', '12', undefined].map(formatCardNumber)).toEqual([
    '**** 1001',
    '**** 12',
    '**** ',
  ]);
  expect(['5390  1200', '****  1001', '****'].map(tellCardNumber)).toEqual([
    '5390  1200',
    'ending in 1001',
    '****',
  ]);
});
