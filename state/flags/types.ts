import type { BooleanFlag, FlagKey, NumericFlag } from '@/services/flags/flagKeys';

/** The type of a flag's value, which depends on the kind of its key. */
export type FlagValue<Key extends FlagKey = FlagKey> = Key extends BooleanFlag
  ? boolean
  : Key extends NumericFlag
    ? number
    : string;

/** A flag that isn't known is missing and counts as off. But a stored passcode locks the app without its flag, too. */
export type FlagsState = { [Key in FlagKey]?: FlagValue<Key> };
