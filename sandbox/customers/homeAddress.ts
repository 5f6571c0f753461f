import { COUNTRIES, type Country, countryByCode, type HostCountry } from '../countries.ts';
import { refuse } from '../http/answers.ts';
import { type Checked, filled, optional, record, text } from '../http/readBody.ts';
import type { Address } from './customer.ts';

const shape = {
  addressLine1: filled,
  addressLine2: optional(text),
  city: filled,
  postalCode: filled,
  country: record({ id: filled }),
};

export const sentAddress = record(shape);

/** Reads the home address that a customer has sent. It has to be in a country that this host serves. */
export function readHome(
  sent: Checked<typeof shape> | undefined,
  host: HostCountry,
): { country: Country; address: Address } {
  const country = countryByCode(sent?.country.id ?? '');
  if (!sent || !country || COUNTRIES[country].host !== host) {
    return refuse(400, 'invalid-address', 'Please enter an address in your country');
  }
  const { addressLine1, addressLine2, city, postalCode } = sent;
  return { country, address: { addressLine1, addressLine2: addressLine2?.trim() ?? '', city, postalCode } };
}
