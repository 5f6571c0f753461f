import { BlurView } from 'expo-blur';
import styled from 'styled-components/native';
import { BoxStyle, type BoxStyleProps, withoutStyleProps } from './BoxStyle';

const TINTS = { light: 'light', materialLight: 'systemMaterialLight' } as const;

// The blur view's intensity ends at 100, which blurs by 20 points.
const INTENSITY_OF_ONE_POINT = 5;

interface BlurBoxProps extends BoxStyleProps {
  blurType: keyof typeof TINTS;
  /** In points. */
  blurAmount?: number;
}

/** Blurs what lies under it. On Android it only lays translucent white over it. */
export const BlurBox = styled(BlurView)
  .withConfig(withoutStyleProps)
  .attrs<BlurBoxProps>(({ blurType, blurAmount = 10 }) => ({
    tint: TINTS[blurType],
    intensity: blurAmount * INTENSITY_OF_ONE_POINT,
  }))`
  ${BoxStyle}
`;
