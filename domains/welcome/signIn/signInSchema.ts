import { z } from 'zod';
import { passwordRules } from '../passwordRules';

/** The text in a rule is the key of its error message. */
export const signInSchema = z.object({
  email: z.string().trim().min(1, 'emailIsEmpty').pipe(z.email('emailNotValid')),
  password: passwordRules,
});
