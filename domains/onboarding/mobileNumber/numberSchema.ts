import { z } from 'zod';
import { CountryCode } from '@/shared/domain/country';
import { phoneNumberWithDashes } from '@/shared/domain/text';

const TEN_DIGITS = /^(?=(-*\d){10})[\d-]{1,12}$/;
/** After the calling code the Irish leave out the 0 that their numbers begin with. */
const NINE_DIGITS = /^(?=(-*\d){9})[\d-]{1,12}$/;

/** So many digits at least. They may be set apart by hyphens. */
export const numberSchema = (country: CountryCode) =>
  z.object({
    phoneNumber: z.string().regex(country === CountryCode.IE ? NINE_DIGITS : TEN_DIGITS, 'inputError'),
  });

/** Americans may begin with the calling code, and no number of theirs begins with a 1. */
export const americanNumber = (typed: string) =>
  phoneNumberWithDashes(typed.replace(/^\D*1(?=(\D*\d){10})/, ''));

export const digitsOf = (phoneNumber: string) => phoneNumber.replaceAll('-', '');
