import { startOfToday, subYears } from 'date-fns';
import { z } from 'zod';
import type { AddressFormValues } from '@/domains/address/addressForm';
import { CountryCode } from '@/shared/domain/country';
import { readBirthday } from './birthday';

export const MIN_AGE = 18;
export const MAX_AGE = 90;

const filled = z.string().min(1, 'fieldIsEmpty');

const name = z
  .string()
  .trim()
  .min(1, 'fieldIsEmpty')
  .min(2, 'fieldLimits2To30')
  .max(30, 'fieldLimits2To30')
  .regex(/^[a-z'’-]+$/i, 'fieldContainUnallowedChars');

/** Somebody who turns 18 today may already apply. Somebody who turns 90 today is too old. */
const birthday = (countryCode: CountryCode) =>
  filled.superRefine((typed, { addIssue }) => {
    const day = readBirthday(typed, countryCode);
    const today = startOfToday();
    if (typed === '') return;
    if (!day || day <= subYears(today, MAX_AGE)) addIssue('dateNotCorrect');
    else if (day > subYears(today, MIN_AGE)) addIssue('inappropriateAge18');
  });

/** Each rule gives the key of its message. Messages about parts of the address show at the address as a whole. */
export const personalDetailsSchema = (countryCode: CountryCode) =>
  z.object({
    firstName: name,
    lastName: name,
    dateOfBirth: birthday(countryCode),
    addressSearch: z.string(),
    buildingNumber: filled,
    street: z.string(),
    city: filled,
    state: countryCode === CountryCode.US ? filled : z.string(),
    postcode: filled,
    countryIsoNumber: z.string(),
    loqateAddress: z.custom<AddressFormValues['loqateAddress']>().optional(),
    country: z.string().optional(),
  });

export type PersonalFields = z.infer<ReturnType<typeof personalDetailsSchema>>;
