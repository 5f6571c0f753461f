import { z } from 'zod';

const NAME = /^[a-zA-Z\s'’-]+$/;

/** The text of each rule is the key of its error message. */
export const SHORT_FORM_SCHEMA = z.object({
  preferredName: z
    .string()
    .trim()
    .min(1, 'fieldIsEmpty')
    .min(2, 'fieldLimits2')
    .max(60, 'fieldLimits61')
    .regex(NAME, 'fieldContainUnallowedChars'),
});
