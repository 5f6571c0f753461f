import styled from 'styled-components/native';
import { StyledText } from '../text/StyledText';
import type { TypographyVariant } from '../text/Typography';
import { TouchArea } from './TouchArea';

export type PillSize = 'tiny' | 'small' | 'medium' | 'big';

interface PillProps {
  size?: PillSize;
  selected?: boolean;
}

const sizes: Record<PillSize, { label: TypographyVariant; minHeight: number; minWidth: number }> = {
  tiny: { label: 'CaptionSmallBold', minHeight: 22, minWidth: 74 },
  small: { label: 'CaptionBold', minHeight: 22, minWidth: 74 },
  medium: { label: 'Caption', minHeight: 32, minWidth: 0 },
  big: { label: 'BodyBold', minHeight: 32, minWidth: 106 },
};

/** White, or green when selected. */
export const Touchable = styled(TouchArea).attrs({ borderless: true, rippleRadius: 11 })<
  PillProps & { border?: boolean; widthBorder?: number }
>`
  border-radius: 100px;
  justify-content: center;
  ${({ size = 'small' }) => ({ minHeight: sizes[size].minHeight, minWidth: sizes[size].minWidth })}
  background-color: ${({ theme, selected }) => (selected ? theme.colors.forestGreen : theme.colors.white)};
  ${({ theme, border, widthBorder }) => border && `border: ${widthBorder}px solid ${theme.colors.forestGreen};`}
`;

export const Label = styled(StyledText).attrs<PillProps>(({ size = 'small', selected }) => ({
  type: sizes[size].label,
  color: selected ? 'white' : 'forestGreen',
}))`
  flex-shrink: 1;
  text-align: center;
`;
