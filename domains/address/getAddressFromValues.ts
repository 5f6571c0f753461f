import { CountryCode } from '@/shared/domain/country';
import { RegistrationCode } from '@/shared/domain/registrationCode';
import { AddressSource, type LookupAddress, type RegistrationAddress } from '@/state/signUp/types';
import type { AddressFormValues } from './addressForm';

/** The most characters that the back end accepts in a line of an American address. */
export const US_LINE = 68;

export const withoutCommas = (line: string) => line.replaceAll(',', ' ');

function linesOf(values: AddressFormValues, countryCode: string, lookup: LookupAddress) {
  const { buildingNumber, street = '' } = values;
  const { addressLine1, addressLine2 } = lookup;
  if (countryCode !== CountryCode.US) {
    return { addressLine1: addressLine1 || buildingNumber, addressLine2: addressLine2 || street || null };
  }
  const joined = `${buildingNumber} ${street}`;
  const isTooLong = joined.length > US_LINE;
  return {
    addressLine1: withoutCommas(!addressLine1 && isTooLong ? buildingNumber.slice(0, US_LINE) : joined),
    addressLine2: !addressLine2 && isTooLong ? withoutCommas(street) : null,
  };
}

/** The address of a new customer. The back end expects it in a list. */
export function getAddressFromValues(
  values: AddressFormValues,
  countryCode: string,
  lookup?: LookupAddress,
): RegistrationAddress[] {
  const found = lookup ?? {};
  return [
    {
      ...linesOf(values, countryCode, found),
      city: found.city || values.city,
      state: countryCode === CountryCode.US ? found.state || values.state || null : null,
      country: { id: values.countryIsoNumber || countryCode },
      postalCode: found.postalCode || (values.postcode ?? '').trim(),
      registrationStageId: RegistrationCode.INTRODUCTION,
      addressJson: lookup ? JSON.stringify(lookup) : null,
      label: found.label || null,
      street: found.street || null,
      buildingName: found.buildingName || null,
      buildingNumber: found.buildingNumber || null,
      subBuilding: found.subBuilding || null,
      source: lookup ? AddressSource.LOQATE : AddressSource.MANUAL,
      addressQualityIndex: found.addressQualityIndex ?? null,
      addressVerificationCode: found.addressVerificationCode ?? null,
      geoAccuracy: found.geoAccuracy ?? null,
    },
  ];
}
