import styled from 'styled-components/native';
import { Box } from '../layout/Box';
import type { BoxStyleProps } from '../layout/BoxStyle';
import { StyledText } from '../text/StyledText';
import { getColorValue } from '../theme/colors';

export interface DisplayTagProps extends BoxStyleProps {
  text?: string;
  /** Name of a theme colour. The back end sends some of them; one that the theme lacks gives slate. */
  color: string;
  testID?: string;
}

export function DisplayTag({ text, color, ...box }: DisplayTagProps) {
  return (
    <StyledDisplayTag tagColor={color} {...box}>
      <StyledText type="CaptionSmallBold" color="white">
        {text}
      </StyledText>
    </StyledDisplayTag>
  );
}

const StyledDisplayTag = styled(Box).attrs({ ph: 's' })<{ tagColor: string }>`
  align-self: flex-start;
  padding-top: 2px;
  padding-bottom: 2px;
  border-radius: 16px;
  background-color: ${({ theme, tagColor }) => getColorValue({ theme, color: tagColor, colorMode: 'light' })};
`;
