import { flagClient } from '@/services/flags/flagClient';
import { DEFAULT_FLAG_VALUES } from '@/services/flags/flagDefaults';
import {
  BooleanFlag,
  type FlagKey,
  isBooleanFlag,
  isNumericFlag,
  isStringFlag,
  NumericFlag,
  StringFlag,
} from '@/services/flags/flagKeys';
import { COUNTRY_NUMERIC_TO_ALPHA_CODE, type CountryCode } from '@/shared/domain/country';
import type { FlagsState, FlagValue } from '@/state/flags/types';

const ALL_FLAGS: FlagKey[] = [BooleanFlag, NumericFlag, StringFlag].flatMap((table) => Object.values(table));

/** Asks the flag service. The fallback is `ours`, or the country's default where `ours` is missing, false or 0. */
export async function evaluateFlag(
  flag: FlagKey,
  country: CountryCode,
  ours?: FlagValue,
): Promise<FlagValue> {
  const environment = COUNTRY_NUMERIC_TO_ALPHA_CODE[country];
  if (isBooleanFlag(flag)) {
    return flagClient.boolVariation(flag, Boolean(ours) || DEFAULT_FLAG_VALUES[flag][country], environment);
  }
  if (isNumericFlag(flag)) {
    return flagClient.numberVariation(flag, Number(ours) || DEFAULT_FLAG_VALUES[flag][country], environment);
  }
  // No flag holds a text at present, so texts have no defaults.
  if (isStringFlag(flag)) return flagClient.stringVariation(flag, undefined, environment) as Promise<never>;
  throw new Error('Unhandled logic for non boolean LD flag');
}

export async function evaluateAllFlags(country: CountryCode): Promise<FlagsState> {
  const values = ALL_FLAGS.map(async (flag) => [flag, await evaluateFlag(flag, country)]);
  return Object.fromEntries(await Promise.all(values));
}
