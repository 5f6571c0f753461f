import { Text } from 'react-native';
import styled from 'styled-components/native';
import { APP_COLORS, type LegacyColorName } from '@/shared/theme/legacyPalette';
import {
  FONT_CIRCULAR_BOLD,
  FONT_CIRCULAR_BOOK,
  FONT_CIRCULAR_BOOK_ITALIC,
  FONT_CIRCULAR_MEDIUM,
} from './fonts';
import { type TextStyleProps, TextStylePropsStyle } from './TextStyleProps';
import { variant } from './Typography';

const variants = {
  Bigh: variant(50, 58, FONT_CIRCULAR_BOLD),
  H1: variant(36, 40, FONT_CIRCULAR_BOLD),
  H2: variant(30, 36, FONT_CIRCULAR_BOLD),
  H3: variant(24, 30, FONT_CIRCULAR_BOLD),
  H4: variant(16, 20, FONT_CIRCULAR_BOOK),
  P: variant(20, 25, FONT_CIRCULAR_BOOK),
  Pbold: variant(20, 25, FONT_CIRCULAR_BOLD),
  p: variant(15, 20, FONT_CIRCULAR_BOOK),
  pbold: variant(15, 20, FONT_CIRCULAR_BOLD),
  note: variant(15, 20, FONT_CIRCULAR_BOOK),
  notesmall: variant(14, 18, FONT_CIRCULAR_BOOK),
  psmall: variant(14, 18, FONT_CIRCULAR_BOOK),
  pmedium: variant(13, 18, FONT_CIRCULAR_MEDIUM),
  a: variant(14, 18, FONT_CIRCULAR_BOOK),
  Pextrasmall: variant(11, 15, FONT_CIRCULAR_BOOK),
};
type LegacyVariant = keyof typeof variants;

/** The colours of the variants that are not black. */
const variantColors: Partial<Record<LegacyVariant, LegacyColorName>> = { note: 'violet', a: 'primary' };

const margins = { xxs: 4, xs: 8, s: 12, m: 16, l: 24, xl: 32, xxl: 64 };
type LegacyMargin = keyof typeof margins | number;

interface LegacyStyledTextProps extends TextStyleProps {
  type?: LegacyVariant;
  /** The kind of notice that the text belongs to. It decides the colour. */
  variant?: 'info' | 'success' | 'warning' | 'error';
  color?: LegacyColorName | `#${string}`;
  size?: number;
  lineHeight?: number;
  fontFamily?: string;
  center?: boolean;
  mt?: LegacyMargin;
  mb?: LegacyMargin;
  ml?: LegacyMargin;
  mr?: LegacyMargin;
  mh?: LegacyMargin;
  mv?: LegacyMargin;
}

/** The text of the older screens, on the legacy palette and with margins of its own scale. */
export const LegacyStyledText = styled(Text)<LegacyStyledTextProps>`
  ${({ type = 'p' }) => variants[type]}
  ${({ center }) => center && 'text-align: center;'}
  ${({ fontStyle }) => fontStyle === 'italic' && `font-family: ${FONT_CIRCULAR_BOOK_ITALIC};`}
  ${({ mh, mv, mt = mv, mb = mv, ml = mh, mr = mh, ...props }) => ({
    color: colorOf(props),
    marginTop: toPoints(mt),
    marginBottom: toPoints(mb),
    marginLeft: toPoints(ml),
    marginRight: toPoints(mr),
    fontSize: props.size,
    lineHeight: props.lineHeight && `${props.lineHeight}px`,
  })}
  ${TextStylePropsStyle}
  ${({ fontFamily }) => ({ fontFamily })}
`;

function colorOf({ type = 'p', variant: notice, color }: LegacyStyledTextProps) {
  if (notice) return APP_COLORS[`${notice}Text`];
  const palette: Partial<Record<string, string>> = APP_COLORS;
  return color ? (palette[color] ?? color) : APP_COLORS[variantColors[type] ?? 'black'];
}

const toPoints = (margin: LegacyMargin | undefined) =>
  typeof margin === 'string' ? margins[margin] : margin;
