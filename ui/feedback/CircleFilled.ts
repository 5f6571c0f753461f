import { View } from 'react-native';
import styled from 'styled-components/native';
import { type ColorName, getColorValue } from '@/shared/theme/colors';
import { type SpacingKey, type SpacingProps, SpacingStyle } from '@/shared/theme/spacing';

interface CircleFilledProps extends SpacingProps {
  color?: ColorName;
  /** 10 points unless given. */
  diameter?: SpacingKey;
}

export const CircleFilled = styled(View)<CircleFilledProps>`
  ${SpacingStyle}
  ${({ theme, color = 'slate', diameter }) => {
    const size = diameter ? theme.spacing.values[diameter] : 10;
    return {
      width: size,
      height: size,
      borderRadius: size,
      backgroundColor: getColorValue({ theme, color }),
    };
  }}
`;
