import { z } from 'zod';
import { CountryCode } from '@/shared/domain/country';

const TEN_DIGITS = /^(?=(-*\d){10})[\d-]{1,12}$/;
/** After the calling code the Irish leave out the 0 that their numbers begin with. */
const NINE_DIGITS = /^(?=(-*\d){9})[\d-]{1,12}$/;

/** So many digits at least. They may be set apart by hyphens. */
export const numberSchema = (country: CountryCode) =>
  z.object({
    phoneNumber: z.string().regex(country === CountryCode.IE ? NINE_DIGITS : TEN_DIGITS, 'inputError'),
  });

export const digitsOf = (phoneNumber: string) => phoneNumber.replaceAll('-', '');
