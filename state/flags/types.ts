import type { BooleanFlag, FlagKey, NumericFlag } from '@/services/flags/flagKeys';

/** What the flag service says of a key, by the key's kind. */
export type FlagValue<Key extends FlagKey = FlagKey> = Key extends BooleanFlag
  ? boolean
  : Key extends NumericFlag
    ? number
    : string;

/** A key without a value was not fetched yet and counts as off. */
export type FlagsState = { [Key in FlagKey]?: FlagValue<Key> };
