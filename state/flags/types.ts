import type { BooleanFlag, FlagKey, NumericFlag } from '@/services/flags/flagKeys';

/** The type of a flag's value, which depends on the kind of its key. */
export type FlagValue<Key extends FlagKey = FlagKey> = Key extends BooleanFlag
  ? boolean
  : Key extends NumericFlag
    ? number
    : string;

/** A flag that isn't known yet is missing and counts as off. Only the lock takes a missing `PASSCODE` flag for on. */
export type FlagsState = { [Key in FlagKey]?: FlagValue<Key> };
