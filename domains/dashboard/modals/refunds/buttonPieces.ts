import { StyleSheet, Text, View } from 'react-native';
import styled from 'styled-components/native';
import { colors } from '@/shared/theme/colors';
import { APP_COLORS, hexToRGBa } from '@/shared/theme/legacyPalette';
import { TouchArea } from '@/ui/controls/TouchArea';
import { FONT_CIRCULAR_MEDIUM } from '@/ui/text/fonts';

// The parts of `AppButton`, the button of the older screens.

interface Sized {
  /** In points. */
  width?: number;
}

const CORNERS = 27;

export const ButtonWrapper = styled(View)`
  flex-shrink: 1;
`;

export const DefaultButton = styled(TouchArea)<Sized>`
  align-items: center;
  justify-content: center;
  width: ${({ width }) => (width ? `${width}px` : '100%')};
  max-width: 100%;
  min-height: 50px;
  border-radius: ${CORNERS}px;
`;

export const DisabledButton = styled(DefaultButton)`
  background-color: ${APP_COLORS.gray4};
`;

export const SingleColorButtonBack = styled(DefaultButton)<{ color?: string }>`
  background-color: ${({ color = APP_COLORS.primary }) => color};
  box-shadow: 0 4px 6px ${hexToRGBa(colors.black, 0.08)};
`;

export const OutlineButton = styled(DefaultButton)`
  width: ${({ width = 220 }) => width}px;
  border: 1px solid ${APP_COLORS.primary};
`;

/** Black on green, where white would be too faint to read. */
export const DefaultBtnText = styled(Text).attrs({ maxFontSizeMultiplier: 1.3 })<{ isOnGreen?: boolean }>`
  color: ${({ isOnGreen }) => (isOnGreen ? APP_COLORS.black : APP_COLORS.white)};
  font-family: ${FONT_CIRCULAR_MEDIUM};
  font-size: 15px;
  font-weight: 600;
  letter-spacing: 0.5px;
  text-align: center;
`;

export const DisabledBtnText = styled(DefaultBtnText)`
  color: ${APP_COLORS.gray2};
`;

export const OutlineButtonText = styled(DefaultBtnText)`
  color: ${colors.green.light};
`;

export const { linearGradiant } = StyleSheet.create({
  linearGradiant: { ...StyleSheet.absoluteFill, borderRadius: CORNERS },
});
