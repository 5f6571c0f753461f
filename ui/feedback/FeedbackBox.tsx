import type { ReactElement } from 'react';
import styled from 'styled-components/native';
import { useAnnouncement } from '../hooks/useAnnouncement';
import { Box } from '../layout/Box';
import { StyledText } from '../text/StyledText';
import { type TextValue, useTextValue } from '../text/TextValue';

interface FeedbackBoxProps {
  icon: ReactElement;
  title: TextValue;
  message: TextValue;
  testId?: string;
}

/** Tells how a payment or another request has ended, in the middle of the sheet where it was made. */
export function FeedbackBox({ icon, title, message, testId = 'drawer-feedback-box' }: FeedbackBoxProps) {
  const [titleText, messageText] = [useTextValue(title), useTextValue(message)];
  useAnnouncement(titleText);
  useAnnouncement(messageText);
  return (
    <FeedbackBoxContainer role="alert" testID={testId}>
      {icon}
      <StyledText type="Title2Regular" center mt="l" mb="s" role="heading">
        {titleText}
      </StyledText>
      <StyledText center color="darkGrey" mb="m">
        {messageText}
      </StyledText>
    </FeedbackBoxContainer>
  );
}

const FeedbackBoxContainer = styled(Box).attrs({ centered: true })`
  flex-grow: 1;
  justify-content: center;
`;
