import { colors } from './colors';
import { spacing } from './spacing';

export const defaultTheme = { colors, spacing };
export type Theme = typeof defaultTheme;
