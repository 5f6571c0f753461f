import { CountryCode } from '@/shared/domain/country';
import { noAddress } from './addressForm';
import { getAddressLabelFromValues, getValuesFromLoqate } from './addressValues';
import { getAddressFromValues } from './getAddressFromValues';

const flat = {
  SubBuilding: 'Flat 2 ',
  BuildingNumber: '14',
  Street: 'Lanternmaker Row',
  City: 'Bristol',
  PostalCode: '12345-6789',
  CountryIsoNumber: 826,
};

test.each([
  ['a flat in Britain', flat, CountryCode.GB, 'Flat 2', '14 Lanternmaker Row', '12345-6789'],
  [
    'a house in Britain',
    { ...flat, SubBuilding: '' },
    CountryCode.GB,
    '14',
    'Lanternmaker Row',
    '12345-6789',
  ],
  ['a flat in the US', flat, CountryCode.US, 'Flat 2', '14 Lanternmaker Row', '12345'],
])('%s is looked up and fills the right fields', (_, item, country, buildingNumber, street, postcode) => {
  expect(getValuesFromLoqate(item, country)).toMatchObject({ buildingNumber, street, postcode });
});

const typed = (buildingNumber: string, street: string) => ({ ...noAddress, buildingNumber, street });
const long = (length: number) => 'x'.repeat(length);

test.each([
  [
    'GB, typed',
    CountryCode.GB,
    typed('Flat 2, East', 'Old Ropewalk'),
    undefined,
    'Flat 2, East',
    'Old Ropewalk',
  ],
  [
    'GB, without a second line',
    CountryCode.GB,
    typed('1 Old Ropewalk', ''),
    undefined,
    '1 Old Ropewalk',
    null,
  ],
  ['US, in one line', CountryCode.US, typed('Apt 2, East', 'Elm'), undefined, 'Apt 2  East Elm', null],
  [
    'US, exactly one full line',
    CountryCode.US,
    typed(long(60), long(7)),
    undefined,
    `${long(60)} ${long(7)}`,
    null,
  ],
  ['US, too long for one line', CountryCode.US, typed(long(60), long(8)), undefined, long(60), long(8)],
  [
    'US, looked up',
    CountryCode.US,
    typed('9 Elm', ' '),
    { addressLine1: '9 Elm', addressLine2: '' },
    '9 Elm  ',
    null,
  ],
])('an address gets the right lines: %s', (_, country, values, lookup, addressLine1, addressLine2) => {
  const [address] = getAddressFromValues(values, country, lookup);
  expect(address).toMatchObject({ addressLine1, addressLine2, source: lookup ? 'LOQATE' : 'MANUAL' });
});

test.each([
  ['372', '372'],
  ['', '826'],
])('an address with the country number "%s" is sent with %s', (countryIsoNumber, id) => {
  const [address] = getAddressFromValues({ ...noAddress, countryIsoNumber }, CountryCode.GB);
  expect(address?.country).toEqual({ id });
});

test('an address is shown without its empty lines', () => {
  expect(getAddressLabelFromValues({ buildingNumber: '1', street: '', city: 'Leeds' })).toBe('1\nLeeds');
  expect(getAddressLabelFromValues()).toBe('');
});
