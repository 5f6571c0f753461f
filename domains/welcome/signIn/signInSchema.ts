import { z } from 'zod';
import { passwordRules } from '../passwordRules';

/** Each rule names its message by the key. */
export const signInSchema = z.object({
  email: z.string().trim().min(1, 'emailIsEmpty').pipe(z.email('emailNotValid')),
  password: passwordRules,
});
