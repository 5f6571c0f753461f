import { z } from 'zod';
import { COUNTRY_CALLING_CODE, CountryCode } from '@/shared/domain/country';
import { phoneNumberWithDashes } from '@/shared/domain/text';

/** How many digits a mobile number needs. British and Irish customers may leave out its first 0. */
const DIGITS = { [CountryCode.GB]: 10, [CountryCode.IE]: 9, [CountryCode.US]: 10 };

/** Accepts a number with at least as many digits as its country requires. It may contain hyphens. */
export const numberSchema = (country: CountryCode) => {
  const number = new RegExp(`^(?=(-*\\d){${DIGITS[country]}})[\\d-]{1,12}$`);
  return z.object({ phoneNumber: z.string().regex(number, 'inputError') });
};

/** Removes a calling code if a complete number follows it. No mobile number itself begins with those digits. */
export function nationalNumber(typed: string, country: CountryCode) {
  const callingCode = new RegExp(`^\\D*${COUNTRY_CALLING_CODE[country]}(?=(\\D*\\d){${DIGITS[country]}})`);
  const number = typed.replace(callingCode, '');
  return country === CountryCode.US ? phoneNumberWithDashes(number) : number;
}

export const digitsOf = (phoneNumber: string) => phoneNumber.replaceAll('-', '');
