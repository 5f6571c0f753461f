import type { ReactElement } from 'react';
import styled from 'styled-components/native';
import { Box } from '../layout/Box';
import { StyledText } from '../text/StyledText';
import { type TextValue, useTextValue } from '../text/TextValue';

interface FeedbackBoxProps {
  icon: ReactElement;
  title: TextValue;
  message: TextValue;
  testId?: string;
}

/** What came of a request, in the middle of the sheet that made it. */
export const FeedbackBox = ({ icon, title, message, testId = 'drawer-feedback-box' }: FeedbackBoxProps) => (
  <FeedbackBoxContainer role="alert" testID={testId}>
    {icon}
    <StyledText type="Title2Regular" center mt="l" mb="s" role="heading">
      {useTextValue(title)}
    </StyledText>
    <StyledText center color="darkGrey" mb="m">
      {useTextValue(message)}
    </StyledText>
  </FeedbackBoxContainer>
);

const FeedbackBoxContainer = styled(Box).attrs({ centered: true })`
  flex-grow: 1;
  justify-content: center;
`;
