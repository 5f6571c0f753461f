import { z } from 'zod';

/** For each form that takes a password. Each rule names its message by the key. */
export const passwordRules = z
  .string()
  .min(1, 'passwordIsEmpty')
  .min(8, 'passwordLengthMin')
  .max(50, 'passwordLengthMax');
