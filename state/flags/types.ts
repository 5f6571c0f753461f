import type { BooleanFlag, FlagKey, NumericFlag } from '@/services/flags/flagKeys';

/** The type of a flag's value, which depends on the kind of its key. */
export type FlagValue<Key extends FlagKey = FlagKey> = Key extends BooleanFlag
  ? boolean
  : Key extends NumericFlag
    ? number
    : string;

/** A key without a value was not fetched yet and counts as off. */
export type FlagsState = { [Key in FlagKey]?: FlagValue<Key> };
