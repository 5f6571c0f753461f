import { baseColors, type ColorName, colors, generateOpacity, getColorValue } from './colors';
import { defaultTheme as theme } from './theme';

const warn = jest.spyOn(console, 'warn').mockImplementation();
beforeEach(() => warn.mockClear());

test.each([
  ['green', 'dark', '#00D287', 0],
  ['green', undefined, '#008556', 1],
  ['slate', 'dark', '#222222', 0],
  ['transparent', undefined, '#222222', 1],
  ['lowOpacity', 'light', '#222222', 1],
] as const)('%s with the colour mode %s is %s', (color, colorMode, value, warnings) => {
  expect(getColorValue({ theme, color: color as ColorName, colorMode })).toBe(value);
  expect(warn).toHaveBeenCalledTimes(warnings);
});

test('fading a colour appends its opacity in two digits, however low that is', () => {
  expect(colors.lowOpacity.darkGrey).toBe('#8A8A8A40');
  expect(colors.medOpacity.amber).toEqual({ light: '#FFBF0080', dark: '#FFBF0080' });
  expect(generateOpacity(baseColors.slate, 0.15)).toBe('#22222226');
  expect(generateOpacity(baseColors.slate, 0.02)).toBe('#22222205');
});
