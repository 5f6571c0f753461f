import Constants from 'expo-constants';

export type ConfigValue = string | number | boolean | ConfigValue[];

/** Turns the text of a build setting, such as "true", "12" or "[a, b]", into a value of its type. */
export function parseConfigValue(value: unknown): ConfigValue {
  const text = String(value);
  const lower = text.toLowerCase();
  if (lower === 'true' || lower === 'false') return lower === 'true';
  if (text.trim() !== '' && !Number.isNaN(Number(text))) return Number(text);
  if (text.startsWith('[') && text.endsWith(']')) {
    return text
      .slice(1, -1)
      .split(',')
      .filter((piece) => piece !== '')
      .map((piece) => parseConfigValue(piece.trim()));
  }
  return text;
}

interface BuildConfig extends Record<string, ConfigValue> {
  /** A test build contains the developer playground and can switch environments. */
  IS_TEST_BUILD: boolean;
  /** The app's version in the phones' app stores: three numbers with dots. */
  BINARY_VERSION: string;
}

const build: Record<string, unknown> = Constants.expoConfig?.extra?.build ?? {};

export const Config = Object.fromEntries(
  Object.entries(build).map(([name, value]) => [name, parseConfigValue(value)]),
) as BuildConfig;

/** The label of the over-the-air update that this script came with. */
export const OTAVersion = String(process.env.VARBO_OTA_VERSION);
