/** The kind of surface that a colour is drawn on: white or slate. */
export type ColorMode = 'light' | 'dark';

export type ColorPair = Readonly<Record<ColorMode, string>>;

export const baseColors = {
  green: { light: '#008556', dark: '#00D287' },
  red: { light: '#E30224', dark: '#FD3F5C' },
  amber: { light: '#FFBF00', dark: '#FFBF00' },
  blue: { light: '#0A60FF', dark: '#75A5FF' },
  purple: { light: '#B700DB', dark: '#B65CFF' },
  lightGrey: '#F2F2F2',
  black: '#000000',
  white: '#FFFFFF',
  slate: '#222222',
  darkGrey: '#8A8A8A',
  forestGreen: '#085439',
  emeraldGreen: '#41AA85',
  paleGreen: '#E9FAF3',
  varboGreen: '#00D287',
  mossGreen: '#92C8B4',
  brightBlue: '#3F66FF',
  paleBlue: '#D9EAFC',
  errorRed: '#ED001F',
  lightRed: '#FFE8EC',
  feeTag: '#0D8257',
  voucherTag: '#04BFAD',
  rewardTag: '#0396A6',
} as const;

/** The grey of texts on a light surface, where `darkGrey` is too faint to read. Lines and icons keep `darkGrey`. */
export const readableGrey = '#6E6E6E';

/** For text that nobody is to see. Android takes 'transparent', which is 0, for no colour, and draws the text black. */
export const unseen = '#FFFFFF00';

export type ColorName = keyof typeof baseColors;

/** A colour, and the kind of surface that it is for. */
export interface ThemedColor {
  color: ColorName;
  colorMode?: ColorMode;
}

type Palette = Readonly<Record<string, string | ColorPair>>;
type Faded<Color> = Color extends string ? string : ColorPair;
type FadedPalette<Colors> = { readonly [Name in keyof Colors]: Faded<Colors[Name]> };

/** Appends an alpha from 0 to 1 to a colour, or to both halves of a pair. */
export function generateOpacity<Color extends string | ColorPair>(color: Color, alpha: number): Faded<Color>;
export function generateOpacity(color: string | ColorPair, alpha: number): string | ColorPair {
  const suffix = Math.round(alpha * 255)
    .toString(16)
    .toUpperCase()
    .padStart(2, '0');
  return typeof color === 'string'
    ? color + suffix
    : { light: color.light + suffix, dark: color.dark + suffix };
}

export function generateOpacities<Colors extends Palette>(palette: Colors) {
  const fade = (alpha: number) =>
    Object.fromEntries(
      Object.entries(palette).map(([name, color]) => [name, generateOpacity(color, alpha)]),
    ) as FadedPalette<Colors>;
  return { lowOpacity: fade(0.25), medOpacity: fade(0.5), highOpacity: fade(0.75) };
}

export const colors = {
  brand: { primary: baseColors.green },
  ...baseColors,
  ...generateOpacities(baseColors),
};

interface WantedColor extends ThemedColor {
  theme: { colors: typeof colors };
}

/** Finds a theme colour by its name, for a light or a dark surface. A name that the theme lacks gives slate. */
export function getColorValue({ theme, color, colorMode }: WantedColor): string {
  const known: Record<string, unknown> = theme.colors;
  const value = known[color];
  if (typeof value === 'string') return value;
  if (!isColorPair(value)) {
    warnDeveloper(`Color ${color} not found in theme!`);
    return theme.colors.slate;
  }
  if (!colorMode) warnDeveloper(`Color mode for ${color} is not specified, defaulting to [light]`);
  return value[colorMode ?? 'light'];
}

/** How much each channel adds to a colour's brightness. */
const CHANNELS = [0.2126, 0.7152, 0.0722];
const ENOUGH_CONTRAST = 4.5;

/** The colour of small text on a background such as "#0D8257": white, unless that is too faint to read. */
export function readableOn(background: string): 'white' | 'black' {
  const brightness = CHANNELS.reduce((sum, weight, channel) => {
    const share = Number.parseInt(background.slice(1 + 2 * channel, 3 + 2 * channel), 16) / 255;
    return sum + weight * (share <= 0.04 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4);
  }, 0);
  return 1.05 / (brightness + 0.05) >= ENOUGH_CONTRAST ? 'white' : 'black';
}

const isColorPair = (value: unknown): value is ColorPair =>
  typeof value === 'object' && value !== null && 'light' in value;

function warnDeveloper(message: string) {
  if (__DEV__) console.warn(message);
}
