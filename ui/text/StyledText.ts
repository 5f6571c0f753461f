import styled from 'styled-components/native';
import { type ColorMode, type ColorName, getColorValue, readableGrey } from '@/shared/theme/colors';
import { type SpacingProps, SpacingStyle } from '@/shared/theme/spacing';
import { FONT_CIRCULAR_BOOK_ITALIC } from './fonts';
import { TappableText } from './TappableText';
import { type TextStyleProps, TextStylePropsStyle } from './TextStyleProps';
import { Typography, type TypographyVariant } from './Typography';

export interface StyledTextProps extends SpacingProps, TextStyleProps {
  /** "Body" unless given. */
  type?: TypographyVariant;
  /** Slate unless given. */
  color?: ColorName;
  colorMode?: ColorMode;
  center?: boolean;
  /** Takes the free room of its row. */
  expanded?: boolean;
}

/**
 * The app's standard text. If two lines set the same style, the later one counts. The caller's `style` overrides both.
 * `min-width` lets a browser break a word that is longer than its row.
 */
export const StyledText = styled(TappableText)<StyledTextProps>`
  min-width: 0;
  ${({ type = 'Body' }) => Typography[type]}
  ${({ center }) => center && 'text-align: center;'}
  ${({ fontStyle }) => fontStyle === 'italic' && `font-family: ${FONT_CIRCULAR_BOOK_ITALIC};`}
  ${({ expanded }) => expanded && 'flex: 1 1 0%;'}
  ${SpacingStyle}
  ${({ theme, color = 'slate', colorMode }) => {
    const isTooFaint = color === 'darkGrey' && colorMode !== 'dark';
    return { color: isTooFaint ? readableGrey : getColorValue({ theme, color, colorMode }) };
  }}
  ${TextStylePropsStyle}
`;
