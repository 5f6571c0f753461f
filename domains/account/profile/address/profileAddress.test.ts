import { CountryCode } from '@/shared/domain/country';
import type { LookupAddress, ManualAddress } from '@/state/signUp/types';
import { getManualAddressFromValues, getRetrieveAddressFromValues } from './profileAddress';

const { GB, IE, US } = CountryCode;
const long = (length: number) => 'x'.repeat(length);

test.each<[string, Partial<ManualAddress>, CountryCode, object]>([
  ['GB', { buildingNumber: 'Flat 2, East', street: 'Elm' }, GB, lines('Flat 2, East', 'Elm')],
  ['IE', { buildingNumber: '7', street: 'Elm' }, IE, lines('7', 'Elm')],
  ['US', { buildingNumber: 'Apt 2, East', street: 'Elm' }, US, lines('Apt 2  East Elm', ' ')],
  ['US, one full line', { buildingNumber: '12', street: long(65) }, US, lines(`12 ${long(65)}`, ' ')],
  ['US, too long for one line', { buildingNumber: '12', street: long(66) }, US, lines(long(66), '12')],
  ['US, without a street', { buildingNumber: long(68) }, US, lines(long(68), ' ')],
])('a typed address is split into the lines to save: %s', (_, typed, country, expected) => {
  const address = { buildingNumber: '', city: 'Ely', state: 'TX', postcode: ' 12345-6789 ', ...typed };
  expect(getManualAddressFromValues(address, country)).toEqual({
    ...expected,
    city: 'Ely',
    state: country === US ? 'TX' : null,
    country: { id: country },
    postalCode: country === US ? '12345' : '12345-6789',
  });
});

test.each<[string, LookupAddress, CountryCode, object]>([
  ['a house', { buildingNumber: '14' }, GB, lines('14', 'Elm')],
  [
    'a flat in a house with a name',
    { subBuilding: 'Flat 2', buildingName: 'Hemp House', buildingNumber: '14' },
    GB,
    lines('Flat 2, Hemp House, 14', 'Elm'),
  ],
  ['neither number nor name', { subBuilding: ' ' }, IE, lines('Elm', '')],
  ['a flat in the US', { subBuilding: 'Apt 4B', buildingNumber: '14' }, US, lines('Apt 4B 14 Elm', ' ')],
])('an address that was looked up is split into the lines to save: %s', (_, found, country, expected) => {
  expect(getRetrieveAddressFromValues({ ...found, street: 'Elm' }, country)).toMatchObject(expected);
});

function lines(addressLine1: string, addressLine2: string) {
  return { addressLine1, addressLine2 };
}
