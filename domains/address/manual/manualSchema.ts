import { z } from 'zod';
import { CountryCode } from '@/shared/domain/country';

const filled = z.string().min(1, 'fieldIsEmpty');

const lines = { buildingNumber: filled, street: z.string(), city: filled };

/** The text of each rule is the key of its error message. */
export const manualSchema = (countryCode: CountryCode) =>
  countryCode === CountryCode.US
    ? z.object({ ...lines, state: filled, postcode: filled.length(5, 'postCodeUSLength') })
    : z.object({ ...lines, state: z.string(), postcode: filled });
