import { z } from 'zod';

/** At least ten digits. They may be set apart by hyphens. */
export const numberSchema = z.object({
  phoneNumber: z.string().regex(/^(?=(-*\d){10})[\d-]{1,12}$/, 'inputError'),
});

export const digitsOf = (phoneNumber: string) => phoneNumber.replaceAll('-', '');
