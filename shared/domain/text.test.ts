import {
  capitalizeAllWords,
  formatString,
  limitToChars,
  ordinalSuffixOf,
  phoneNumberWithDashes,
  readNumber,
  removeCharactersFromString,
  stringGen,
  transformCardNumberForIntercom,
  upperCaseEveryFirstChar,
} from './text';

test('a value fills only its first place in a template, and a "$&" in it stays as it is', () => {
  expect(formatString('{a}-{b}-{a}-{c}', { a: '$&', b: 2 })).toBe('$&-2-{a}-{c}');
  expect(formatString(undefined, { a: 'x' })).toBeUndefined();
});

test.each([
  ['0.00', 0],
  [12.5, 12.5],
  ['', undefined],
  [undefined, undefined],
  ['£5', undefined],
])('a number that is sent as %p is read as %p', (sent, value) => {
  expect(readNumber(sent)).toBe(value);
});

test.each([
  ['mary-jane o’neil', 'Mary-Jane O’Neil'],
  ["o'neil", "O'Neil"],
  ['a b', 'a B'],
  ["12 king's road", "12 King's Road"],
  ['renée siobhán', 'Renée Siobhán'],
])('the name %s is written %s', (name, text) => {
  expect(upperCaseEveryFirstChar(name)).toBe(text);
});

test.each([
  [null, ''],
  ['', ''],
  ['123', '123'],
  ['1234', '123-4'],
  ['123-4', '123-4'],
  ['123456', '123-456'],
  ['1234567', '123-456-7'],
  ['(123) 456 7890', '123-456-7890'],
  ['123456789012', '123-456-7890'],
])('the phone number %p is written %s', (typed, text) => {
  expect(phoneNumberWithDashes(typed)).toBe(text);
});

test('numbers have their ordinals', () => {
  const ordinals = [1, 2, 3, 4, 10, 11, 12, 13, 21, 22, 23, 101, 111, 112].map(ordinalSuffixOf).join(' ');
  expect(ordinals).toBe('1st 2nd 3rd 4th 10th 11th 12th 13th 21st 22nd 23rd 101st 111th 112th');
});

test('the live chat only learns the last four digits of a card number', () => {
  expect(transformCardNumberForIntercom('5355220012345678')).toBe('xxxxxxxxxxxx5678');
  expect(transformCardNumberForIntercom('')).toBeNull();
});

test('a reference is made of letters and digits, new each time', () => {
  const reference = stringGen(32);
  expect(reference).toMatch(/^[A-Za-z0-9]{32}$/);
  expect(stringGen(32)).not.toBe(reference);
  expect(stringGen(-1)).toBe('');
});

test('characters can be removed by a pattern, or from the end', () => {
  expect(limitToChars(/[^a-z]/g, 'a1b2')).toBe('ab');
  expect(limitToChars(/[^a-z]/, 'a1b2')).toBe('ab2');
  expect(limitToChars(/[^a-z' ]/g, 'king’s road')).toBe("king's road");
  expect(limitToChars(/[^a-z ]/gi, 'Dún Laoghaire')).toBe('Dun Laoghaire');
  expect([0, 2, 9].map((count) => removeCharactersFromString('abc', count))).toEqual(['abc', 'a', '']);
});

test.each([
  ['samsung pay', 'Samsung Pay'],
  ['a  -b VARBO', 'A  -b VARBO'],
  ['', ''],
])('"%s" with its words capitalised is "%s"', (text, capitalized) => {
  expect(capitalizeAllWords(text)).toBe(capitalized);
});
