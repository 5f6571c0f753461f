// The palette of the older screens and of the instalment states. New components take colours from the theme.

export const APP_COLORS = {
  primary: '#1FE07D',
  primary75: '#57E89D',
  primary50: '#8FEFBE',
  darkGreen: '#2EAC85',
  darkGreen75: '#62C1A3',
  darkGreen50: '#96D5C2',
  blue: '#4B74E6',
  blue75: '#7897EC',
  blue50: '#A5B9F2',
  violet: '#8F55EA',
  violet75: '#A980EE',
  violet50: '#C5AAF4',
  lila: '#BF58E0',
  lila75: '#CF82E8',
  lila50: '#DFABEF',
  black: '#151522',
  gray1: '#333333',
  gray2: '#666666',
  gray3: '#999999',
  gray4: '#E4E4E4',
  gray5: '#F8F8F8',
  white: '#ffffff',
  red: '#FD4D68',
  red75: '#FD7A8E',
  red50: '#FEA6B4',
  orange: '#F39C12',
  orangeEnd: '#F39C13',
  paymentTabSelection: '#E4E4E4',
  gradientGreenStart: '#2EA985',
  transparent: 'transparent',
  darkBlue: '#1D2E5A',
  gradientRedEnd: '#CC4155',
  gradientPurpleStart: '#4776E6',
  gradientPurpleEnd: '#8E54E9',
  infoBackground: '#BBDEFB',
  infoText: '#0D47A1',
  successBackground: '#C8E6C9',
  successText: '#1B5E20',
  warningBackground: '#FFF8E1',
  warningText: '#C67C00',
  errorBackground: '#FFCDD2',
  errorText: '#B71C1C',
  samsungBlack: '#252525',
  voucherWhite: '#F8EEE9',
  voucherBlue1: '#BBD3FF',
  voucherBlue2: '#8FBCED',
} as const;

export type LegacyColorName = keyof typeof APP_COLORS;

export const GRADIENTS = {
  black: [APP_COLORS.black, APP_COLORS.gray2],
  green: [APP_COLORS.gradientGreenStart, APP_COLORS.primary],
  lightGreen: [APP_COLORS.primary50, APP_COLORS.darkGreen50],
  blue: [APP_COLORS.blue, APP_COLORS.violet],
  darkBlue: [APP_COLORS.darkBlue, APP_COLORS.blue, APP_COLORS.violet],
  orange: [APP_COLORS.orange, APP_COLORS.orangeEnd],
  red: [APP_COLORS.red, APP_COLORS.gradientRedEnd],
  pink: [APP_COLORS.red75, APP_COLORS.red50],
  purple: [APP_COLORS.gradientPurpleStart, APP_COLORS.gradientPurpleEnd],
  gray: [APP_COLORS.gray4, APP_COLORS.gray5],
  voucherBlueWhite: [APP_COLORS.voucherWhite, APP_COLORS.voucherBlue1, APP_COLORS.voucherBlue2],
} as const;

/** A six-digit colour as "rgb(...)", or as "rgba(...)" when it is to show through. */
export function hexToRGBa(color: string, alpha?: number) {
  const channels = [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16)).join(', ');
  return alpha ? `rgba(${channels}, ${alpha})` : `rgb(${channels})`;
}

export const APP_SHADOWS = { cardsShadow8dp: `0px 2px 6px ${hexToRGBa(APP_COLORS.black, 0.085)}` };
