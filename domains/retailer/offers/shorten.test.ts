import { shorten } from './shorten';

test.each([
  ['One code for each order. New customers on.', 'One code for each order. New customers on.'],
  ['One code for each order. New customers only.', 'One code for each order. New customers...'],
  ['One code for each order. Not with any more offers', 'One code for each order. Not with any...'],
  ['https://shop.example/terms/that-are-long-and-one-word', 'https://shop.example/terms/that-are-lon...'],
])('"%s" is shortened to "%s" if only 42 characters fit', (text, short) => {
  expect(shorten(text, 42)).toBe(short);
});
