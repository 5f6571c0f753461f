import { capitalizeAllWords } from './capitalizeAllWords';

test.each([
  ['samsung pay', 'Samsung Pay'],
  ['a  -b VARBO', 'A  -b VARBO'],
  ['', ''],
])('"%s" becomes "%s"', (text, capitalized) => {
  expect(capitalizeAllWords(text)).toBe(capitalized);
});
