import { z } from 'zod';
import { passwordRules } from '../passwordRules';

/** Before the @ it allows only letters, digits, underscores, and single dots and hyphens. */
const EMAIL = /^\w+([.-]\w+)*@\w+(-\w+)*(\.[a-z\d-]{2,}){1,3}$/;

/** Endings that customers type by mistake instead of "com". */
const MISTYPED = /(conx?|comx|cmo)$/;

/** The text in a rule is the key of its error message. */
export const signUpSchema = z.object({
  email: z
    .string()
    .trim()
    .toLowerCase()
    .min(1, 'emailIsEmpty')
    .regex(EMAIL, 'emailNotValid')
    .refine((email) => !MISTYPED.test(email), 'emailNotValid'),
  password: passwordRules,
  emailChecked: z.boolean().refine(Boolean, 'checkboxNotValid'),
  newsletter: z.boolean(),
});

export type SignUpFields = z.infer<typeof signUpSchema>;
