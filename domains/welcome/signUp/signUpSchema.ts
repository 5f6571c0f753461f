import { z } from 'zod';
import { passwordRules } from '../passwordRules';

/** Stricter than the standard: nothing in the name but letters, digits and single dots and hyphens. */
const EMAIL = /^\w+([.-]\w+)*@\w+(-\w+)*(\.[a-z\d-]{2,}){1,3}$/;

/** "com" and "co" as they are mistyped. */
const MISTYPED = /(conx?|comx|cmo)$/;

/** Each rule names its message by the key. */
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
