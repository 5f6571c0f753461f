import { CountryCode } from '@/shared/domain/country';
import type { LookupAddress, LoqateRetrieveItem, ManualAddress } from '@/state/signUp/types';
import { type AddressFormValues, noAddress } from './addressForm';

const joined = (...parts: (string | undefined)[]) =>
  parts
    .map((part = '') => part.trim())
    .join(' ')
    .trim()
    .replace('  ', ' ');

/** Turns the lookup service's own answer into the fields of an address form. */
export function getValuesFromLoqate(item: LoqateRetrieveItem, countryCode?: string) {
  const { SubBuilding = '', BuildingNumber, BuildingName, Street, SecondaryStreet, District } = item;
  const isInFlat = SubBuilding.trim() !== '';
  const postcode = (item.PostalCode ?? '').trim();
  const rest = {
    city: (item.City ?? '').trim(),
    state: item.ProvinceCode ?? '',
    country: (item.CountryName ?? '').trim(),
    countryIsoNumber: item.CountryIsoNumber === undefined ? undefined : String(item.CountryIsoNumber),
  };
  if (countryCode === CountryCode.US) {
    return {
      buildingNumber: SubBuilding.trim(),
      street: joined(BuildingNumber, BuildingName, Street, SecondaryStreet, District),
      postcode: postcode.split('-')[0] ?? '',
      ...rest,
    };
  }
  return {
    buildingNumber: joined(isInFlat ? SubBuilding : BuildingNumber, BuildingName),
    street: joined(isInFlat ? BuildingNumber : '', Street, SecondaryStreet, District),
    postcode,
    ...rest,
  };
}

/** A typed address, one line below the other. */
export const getAddressLabelFromValues = (address?: Partial<ManualAddress>): string =>
  Object.values(address ?? {})
    .filter(Boolean)
    .join('\n');

/** Sets every line of the address, so that none of an earlier address stays in the form. */
export const fromLookup = (address: LookupAddress): AddressFormValues => ({
  ...noAddress,
  buildingNumber: address.addressLine1 ?? '',
  street: address.addressLine2 || ' ',
  city: address.city ?? '',
  state: address.state ?? '',
  postcode: address.postalCode ?? '',
  countryIsoNumber: address.countryIsoNumber ?? '',
  loqateAddress: address,
});

export function fromService(item: LoqateRetrieveItem, countryCode: string): AddressFormValues {
  const { countryIsoNumber = countryCode, ...values } = getValuesFromLoqate(item, countryCode);
  return { ...noAddress, ...values, countryIsoNumber, loqateAddress: item };
}

export const fromTyped = (address: ManualAddress, countryCode: string): AddressFormValues => ({
  ...noAddress,
  ...address,
  street: address.street ?? '',
  state: address.state ?? '',
  countryIsoNumber: countryCode,
});
