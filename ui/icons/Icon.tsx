import { Platform } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { type ColorMode, type ColorName, getColorValue } from '@/shared/theme/colors';
import { isSpacingProp, type SpacingProps, SpacingStyle } from '@/shared/theme/spacing';
import { type DrawingProps, Glyph } from './Glyph';
import { glyphs } from './glyphs';
import { colouredMarks, themedMarks } from './marks';

const marks = { ...themedMarks, ...colouredMarks };

export type IconName = keyof typeof glyphs | keyof typeof marks;

/** The icons that are drawn in the theme's colours. */
export const themedIcons = Object.keys({ ...glyphs, ...themedMarks }) as IconName[];

export interface IconProps extends Omit<DrawingProps, 'color'> {
  name: IconName;
  /** Slate unless given. */
  color?: ColorName;
  colorMode?: ColorMode;
  /** Width and height where these are not given, in points. */
  size?: number;
}

function UnstyledIcon({ name, color = 'slate', colorMode, size, width, height, ...svg }: IconProps) {
  const theme = useTheme();
  const drawing = {
    ...svg,
    role: svg.accessibilityLabel ? ('img' as const) : ('presentation' as const),
    // iOS reads the label out only with this. Android does so anyway, along with the texts of a row that takes taps.
    accessible: (Platform.OS === 'ios' && Boolean(svg.accessibilityLabel)) || undefined,
    color: getColorValue({ theme, color, colorMode }),
    width: width ?? size ?? height ?? 24,
    height: height ?? size ?? width ?? 24,
  };
  if (isGlyph(name)) return <Glyph {...glyphs[name]} {...drawing} />;
  const Mark = marks[name];
  return <Mark {...drawing} />;
}

const isGlyph = (name: IconName): name is keyof typeof glyphs => name in glyphs;

/** An icon of the app's set. It is drawn as large as fits the given size. */
export const Icon = styled(UnstyledIcon).withConfig({
  shouldForwardProp: (name) => !isSpacingProp(name),
})<SpacingProps>`
  flex-shrink: 0;
  ${SpacingStyle}
`;
