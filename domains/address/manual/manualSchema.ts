import { z } from 'zod';
import { CountryCode } from '@/shared/domain/country';

const filled = z.string().min(1, 'fieldIsEmpty');

const lines = { buildingNumber: filled, street: z.string(), city: filled };

/** Each rule names its message by the key. */
export const manualSchema = (countryCode: CountryCode) =>
  countryCode === CountryCode.US
    ? z.object({ ...lines, state: filled, postcode: filled.length(5, 'postCodeUSLength') })
    : z.object({ ...lines, state: z.string(), postcode: filled });
