import { Button } from '@/ui/controls/Button';
import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';
import { type TextValue, useTextValue } from '@/ui/text/TextValue';
import { messages } from './biometrics/messages';

interface NextTryProps {
  /** Why the app stays locked. */
  reason: TextValue;
  onRetry: () => void;
  onSignIn: () => void;
}

/** Takes the place of the number pad if the customer has no passcode: they can try again or sign in anew. */
export const NextTry = ({ reason, onRetry, onSignIn }: NextTryProps) => (
  <Box expanded justifyContent="center" gap={16} p="m">
    <StyledText center mb="m" role="alert">
      {useTextValue(reason)}
    </StyledText>
    <Button title={messages.retry} onPress={onRetry} testID="retry-button" />
    <Button variant="secondary" title={messages.cancel} onPress={onSignIn} testID="cancel-button" />
  </Box>
);
