import { US_LINE, withoutCommas } from '@/domains/address/getAddressFromValues';
import { CountryCode } from '@/shared/domain/country';
import type { ProfileAddress } from '@/state/settings/types';
import type { LookupAddress, ManualAddress } from '@/state/signUp/types';

type Part = string | null | undefined;

interface AddressParts {
  /** What stands before the street: flat, house, number. */
  building: Part[];
  street?: Part;
  city?: Part;
  state?: Part;
  postalCode?: Part;
}

const joined = (parts: Part[], separator: string) =>
  parts
    .map((part) => part?.trim())
    .filter(Boolean)
    .join(separator);

function americanLines({ building, street }: AddressParts) {
  const line = joined([...building, street], ' ');
  if (line.length <= US_LINE) return { addressLine1: withoutCommas(line), addressLine2: ' ' };
  return {
    addressLine1: withoutCommas((street ?? '').slice(0, US_LINE)),
    addressLine2: withoutCommas(joined(building, ' ')),
  };
}

/** If a house has neither number nor name, the street moves to the first line. */
function britishLines({ building, street }: AddressParts) {
  const [addressLine1 = '', addressLine2 = ''] = [joined(building, ', '), street ?? ''].filter(Boolean);
  return { addressLine1, addressLine2 };
}

/** Ireland writes its addresses as Britain does. */
function toProfileAddress(parts: AddressParts, countryCode: CountryCode): ProfileAddress {
  const isAmerican = countryCode === CountryCode.US;
  const { city, state, postalCode } = parts;
  const code = (postalCode ?? '').trim();
  return {
    ...(isAmerican ? americanLines(parts) : britishLines(parts)),
    city: city ?? '',
    state: isAmerican ? (state ?? '') : null,
    country: { id: countryCode },
    postalCode: isAmerican ? (code.split('-')[0] ?? '') : code,
  };
}

/** A typed address, in the form in which it is saved. */
export const getManualAddressFromValues = (address: ManualAddress, countryCode: CountryCode) =>
  toProfileAddress(
    { ...address, building: [address.buildingNumber], postalCode: address.postcode },
    countryCode,
  );

/** An address from the lookup, in the form in which it is saved. */
export const getRetrieveAddressFromValues = (address: LookupAddress, countryCode: CountryCode) => {
  const building = [address.subBuilding, address.buildingName, address.buildingNumber];
  return toProfileAddress({ ...address, building }, countryCode);
};
