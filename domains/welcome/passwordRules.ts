import { z } from 'zod';

/** For each form that takes a password. The text in a rule is the key of its error message. */
export const passwordRules = z
  .string()
  .min(1, 'passwordIsEmpty')
  .min(8, 'passwordLengthMin')
  .max(50, 'passwordLengthMax');
