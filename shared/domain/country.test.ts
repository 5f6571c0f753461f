import { CountryCode, CountryUtils } from './country';

const { GB, IE, US } = CountryCode;

test.each([
  [GB, { [GB]: 'british', fallback: 'other' }, 'british'],
  [IE, { [GB]: 'british', fallback: 'other' }, 'other'],
  [undefined, { [GB]: 'british', fallback: 'other' }, 'other'],
  [US, { [GB]: 'british' }, null],
  [GB, { [GB]: null, fallback: 'other' }, null],
])('country %s picks its own value, or else the fallback, from %j', (country, values, picked) => {
  expect(CountryUtils.select(country)<string | null>(values)).toBe(picked);
});
