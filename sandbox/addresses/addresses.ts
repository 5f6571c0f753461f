import type { AddressCandidate, LookupAddress } from '../../state/signUp/types.ts';
import { COUNTRIES, type Country } from '../countries.ts';

interface Street {
  country: Country;
  street: string;
  city: string;
  state?: string;
  postalCode: string;
  /** How many houses the street has. They are numbered from 1. */
  houses: number;
  /** The flat or the building's name in an address, by the number of the house. Most houses have neither. */
  homes?: Record<number, Pick<LookupAddress, 'subBuilding' | 'buildingName'>>;
}

const STREETS: Street[] = [
  { country: 'GB', street: 'Lanternmaker Row', city: 'Bristol', postalCode: 'BS1 9ZZ', houses: 12 },
  {
    country: 'GB',
    street: 'Old Ropewalk',
    city: 'Bristol',
    postalCode: 'BS1 9ZY',
    houses: 8,
    homes: { 7: { subBuilding: 'Flat 2' }, 8: { subBuilding: 'Flat 5', buildingName: 'Hemp House' } },
  },
  { country: 'GB', street: 'Thistledown Road', city: 'Leeds', postalCode: 'LS2 9XX', houses: 15 },
  { country: 'GB', street: 'Pepperpot Lane', city: 'London', postalCode: 'E1 9XW', houses: 9 },
  { country: 'GB', street: 'Heron Quayside', city: 'Cardiff', postalCode: 'CF10 9YZ', houses: 1 },
  { country: 'IE', street: 'Tinsmith Street', city: 'Dublin', postalCode: 'D02 XY99', houses: 10 },
  {
    country: 'IE',
    street: 'Harbour Steps',
    city: 'Galway',
    postalCode: 'H91 ZZ99',
    houses: 6,
    homes: { 6: { buildingName: 'Tide Cottage' } },
  },
  {
    country: 'US',
    street: 'Juniper Terrace',
    city: 'Austin',
    state: 'TX',
    postalCode: '78700',
    houses: 14,
    homes: { 14: { subBuilding: 'Apt 4B' } },
  },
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
 * Finds streets, which the customer can then look into. It finds single addresses if `text` names a house number and a
 * street, which may be any, or if `container` is a street to look into.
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
  const houses = found.flatMap(listHouses).filter(({ id }) => id.endsWith(`/${number}`));
  if (houses.length > 0) return houses;
  const id = `${country}/${text.trim().replace(/\b[a-z](?=[\w'])/g, (letter) => letter.toUpperCase())}`;
  const home = makeUp(id);
  return home ? [{ id, type: 'Address', text: home.addressLine1, description: home.city }] : [];
}

/** The full address for the `id` of a single address that `findAddresses` has found. */
export function getAddress(id: string): LookupAddress | undefined {
  const [postalCode, number] = id.split('/');
  const street = STREETS.find((each) => each.postalCode === postalCode);
  return street && Number(number) <= street.houses ? describeHouse(street, Number(number)) : makeUp(id);
}

/**
 * An address outside `STREETS`, by an id such as "US/1420 Oak Street, San Francisco". Its postcode, and its town if the
 * customer names none, are those of another street in the country.
 */
function makeUp(id: string) {
  const [, country, addressLine1 = '', buildingNumber, street, town] =
    /^(..)\/((\d\S*) +([^,]+))(?:, *([^,]+))?/.exec(id) ?? [];
  const neighbour = STREETS.find((each) => each.country === country);
  if (!neighbour) return undefined;
  const city = town ?? neighbour.city;
  const { name, numericCode } = COUNTRIES[neighbour.country];
  return {
    addressLine1,
    buildingNumber,
    street,
    city,
    state: neighbour.state,
    postalCode: neighbour.postalCode,
    countryIsoNumber: numericCode,
    label: [addressLine1, city, name.toUpperCase()].join('\n'),
  };
}

/** The house that a typed address names. If the street has no house of that number, its first three are suggested. */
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

/** The lines of an address: a flat and a building's name, if there are any, come before the number and the street. */
function linesOf({ street, homes }: Street, number: number): string[] {
  const { subBuilding, buildingName } = homes?.[number] ?? {};
  return [[subBuilding, buildingName].filter(Boolean).join(', '), `${number} ${street}`].filter(Boolean);
}

const listHouses = (street: Street): AddressCandidate[] =>
  Array.from({ length: street.houses }, (_, index) => ({
    id: `${street.postalCode}/${index + 1}`,
    type: 'Address',
    text: linesOf(street, index + 1).join(', '),
    description: `${street.city}, ${street.postalCode}`,
  }));

function describeHouse(place: Street, number: number): LookupAddress {
  const { country, street, city, state, postalCode, homes } = place;
  const lines = linesOf(place, number);
  const [addressLine1, addressLine2 = ''] = lines;
  const town = state ? [`${city}, ${state} ${postalCode}`] : [city, postalCode];
  return {
    addressLine1,
    addressLine2,
    city,
    state: state ?? '',
    postalCode,
    countryIsoNumber: COUNTRIES[country].numericCode,
    label: [...lines, ...town, COUNTRIES[country].name.toUpperCase()].join('\n'),
    street,
    buildingName: '',
    buildingNumber: String(number),
    subBuilding: '',
    ...homes?.[number],
    addressQualityIndex: 'A',
    addressVerificationCode: 'V44-I44-P7-100',
    geoAccuracy: 'P4',
  };
}
