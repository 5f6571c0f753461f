import { z } from 'zod';
import { COUNTRY_CALLING_CODE, CountryCode } from '@/shared/domain/country';
import { phoneNumberWithDashes } from '@/shared/domain/text';

/** The British and the Irish may leave out the 0 that their numbers begin with. */
const DIGITS = { [CountryCode.GB]: 10, [CountryCode.IE]: 9, [CountryCode.US]: 10 };

/** A number has at least its country's count of digits. They may be set apart by hyphens. */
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
