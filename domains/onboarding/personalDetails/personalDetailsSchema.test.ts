import { CountryCode } from '@/shared/domain/country';
import { personalDetailsSchema } from './personalDetailsSchema';

const { GB, US } = CountryCode;

const details = {
  firstName: 'Mary',
  lastName: 'Jones',
  dateOfBirth: '12/11/1990',
  addressSearch: '',
  buildingNumber: '3 Old Ropewalk',
  street: ' ',
  city: 'Bristol',
  state: '',
  postcode: 'BS1 9ZY',
  countryIsoNumber: GB,
};

function refusalOf(changed: Partial<typeof details>, country: CountryCode = GB) {
  const { error } = personalDetailsSchema(country).safeParse({ ...details, ...changed });
  return error?.issues[0]?.message;
}

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2026, 5, 15, 14, 30) });
});
afterEach(() => jest.useRealTimers());

test.each([
  [' Al ', undefined],
  ["O'Neil", undefined],
  ['O’Neil', undefined],
  ['Smith-Jones', undefined],
  ['', 'fieldIsEmpty'],
  ['A', 'fieldLimits2To30'],
  ['A'.repeat(31), 'fieldLimits2To30'],
  ['Mary Ann', 'fieldContainUnallowedChars'],
  ['Zoë', 'fieldContainUnallowedChars'],
])('the error for the first name "%s" is %s', (firstName, message) => {
  expect(refusalOf({ firstName })).toBe(message);
});

test.each([
  ['31/12/1990', GB, undefined],
  ['31/12/1990', US, 'dateNotCorrect'],
  ['12/31/1990', US, undefined],
  ['31/02/2000', GB, 'dateNotCorrect'],
  ['1/2/1990', GB, 'dateNotCorrect'],
  ['31/12/19', GB, 'dateNotCorrect'],
  ['', GB, 'fieldIsEmpty'],
  ['15/06/2008', GB, undefined],
  ['16/06/2008', GB, 'inappropriateAge18'],
  ['16/06/1936', GB, undefined],
  ['15/06/1936', GB, 'dateNotCorrect'],
])('the error for the birthday %s in the country %s is %s', (dateOfBirth, country, message) => {
  expect(refusalOf({ dateOfBirth, state: 'TX' }, country)).toBe(message);
});

test('only an American address needs a state', () => {
  expect(refusalOf({})).toBeUndefined();
  expect(refusalOf({}, US)).toBe('fieldIsEmpty');
});
