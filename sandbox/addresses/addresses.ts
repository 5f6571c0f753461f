import type { AddressCandidate, LookupAddress } from '../../state/signUp/types.ts';
import { COUNTRIES, type Country } from '../countries.ts';

interface Street {
  country: Country;
  street: string;
  city: string;
  state?: string;
  postalCode: string;
  /** How many houses it has, numbered from 1. */
  houses: number;
}

const STREETS: Street[] = [
  { country: 'GB', street: 'Lanternmaker Row', city: 'Bristol', postalCode: 'BS1 9ZZ', houses: 12 },
  { country: 'GB', street: 'Old Ropewalk', city: 'Bristol', postalCode: 'BS1 9ZY', houses: 8 },
  { country: 'GB', street: 'Thistledown Road', city: 'Leeds', postalCode: 'LS2 9XX', houses: 15 },
  { country: 'GB', street: 'Pepperpot Lane', city: 'London', postalCode: 'E1 9XW', houses: 9 },
  { country: 'GB', street: 'Heron Quayside', city: 'Cardiff', postalCode: 'CF10 9YZ', houses: 1 },
  { country: 'IE', street: 'Tinsmith Street', city: 'Dublin', postalCode: 'D02 XY99', houses: 10 },
  { country: 'IE', street: 'Harbour Steps', city: 'Galway', postalCode: 'H91 ZZ99', houses: 6 },
  { country: 'US', street: 'Juniper Terrace', city: 'Austin', state: 'TX', postalCode: '78700', houses: 14 },
  {
    country: 'US',
    street: 'Old Foundry Road',
    city: 'Portland',
    state: 'OR',
    postalCode: '97200',
    houses: 9,
  },
  {
    country: 'US',
    street: 'Lighthouse Avenue',
    city: 'Portland',
    state: 'ME',
    postalCode: '04100',
    houses: 7,
  },
];

const plain = (text: string): string => text.toLowerCase().replace(/[^a-z0-9]/g, '');

/**
 * What a search offers: streets to look into, or, for a search that names a house or a street to look into,
 * addresses.
 */
export function findAddresses(country: string, text: string, container: string): AddressCandidate[] {
  const [, number, words = ''] = /^\s*(\d*)\s*(.*)$/.exec(text) ?? [];
  const wanted = plain(words || text);
  const streets = STREETS.filter((each) => each.country === country);
  if (container) return streets.filter(({ postalCode }) => postalCode === container).flatMap(listHouses);
  const found = streets.filter(({ street, city, postalCode }) =>
    plain(`${street} ${city} ${postalCode}`).includes(wanted),
  );
  if (!number || !words) return found.map(describeStreet);
  return found.flatMap(listHouses).filter((house) => house.text.startsWith(`${number} `));
}

/** The address of a candidate. */
export function getAddress(id: string): LookupAddress | undefined {
  const [postalCode, number] = id.split('/');
  const street = STREETS.find((each) => each.postalCode === postalCode);
  return street && Number(number) <= street.houses ? describeHouse(street, Number(number)) : undefined;
}

/** The houses that a typed address can mean. Its lines may be cut anywhere. */
export function suggestAddresses(typed: string, postalCode: string): LookupAddress[] {
  const [, number, name = ''] = /^\s*(\d*)\s*(.*)$/.exec(typed) ?? [];
  const street = STREETS.find(
    (each) => plain(each.street) === plain(name) || plain(each.postalCode) === plain(postalCode),
  );
  if (!street) return [];
  const house = Number(number);
  if (house >= 1 && house <= street.houses) return [describeHouse(street, house)];
  return [1, 2, 3].filter((each) => each <= street.houses).map((each) => describeHouse(street, each));
}

const describeStreet = ({ street, city, postalCode, houses }: Street): AddressCandidate => ({
  id: postalCode,
  type: 'Postcode',
  text: postalCode,
  description: `${street}, ${city} - ${houses} addresses`,
});

const listHouses = ({ street, city, postalCode, houses }: Street): AddressCandidate[] =>
  Array.from({ length: houses }, (_, index) => ({
    id: `${postalCode}/${index + 1}`,
    type: 'Address',
    text: `${index + 1} ${street}`,
    description: `${city}, ${postalCode}`,
  }));

function describeHouse({ country, street, city, state, postalCode }: Street, number: number): LookupAddress {
  return {
    addressLine1: `${number} ${street}`,
    addressLine2: '',
    city,
    state: state ?? '',
    postalCode,
    countryIsoNumber: COUNTRIES[country].numericCode,
    label: `${number} ${street}\n${city}\n${postalCode}\n${COUNTRIES[country].name.toUpperCase()}`,
    street,
    buildingName: '',
    buildingNumber: String(number),
    subBuilding: '',
    addressQualityIndex: 'A',
    addressVerificationCode: 'V44-I44-P7-100',
    geoAccuracy: 'P4',
  };
}
