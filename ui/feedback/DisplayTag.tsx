import styled, { useTheme } from 'styled-components/native';
import { type ColorName, getColorValue, readableOn } from '@/shared/theme/colors';
import { Box } from '../layout/Box';
import type { BoxStyleProps } from '../layout/BoxStyle';
import { StyledText } from '../text/StyledText';

export interface DisplayTagProps extends BoxStyleProps {
  text?: string;
  color: ColorName;
  testID?: string;
}

export function DisplayTag({ text, color, ...box }: DisplayTagProps) {
  const background = getColorValue({ theme: useTheme(), color, colorMode: 'light' });
  return (
    <StyledDisplayTag backgroundColor={background} {...box}>
      <StyledText type="CaptionSmallBold" color={readableOn(background)}>
        {text}
      </StyledText>
    </StyledDisplayTag>
  );
}

const StyledDisplayTag = styled(Box).attrs({ ph: 's' })`
  align-self: flex-start;
  padding-top: 2px;
  padding-bottom: 2px;
  border-radius: 16px;
`;
