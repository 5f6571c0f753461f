import type { SpacingProps } from '@/shared/theme/spacing';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { StyledText } from '@/ui/text/StyledText';
import { type TextValue, useTextValue } from '@/ui/text/TextValue';

interface PasscodeErrorProps extends Pick<SpacingProps, 'mb'> {
  message: TextValue;
  isShown: boolean;
}

/** An error below the dots. Its line keeps its room even when it is empty, so that the keys don't move. */
export const PasscodeError = ({ message, isShown, mb }: PasscodeErrorProps) => (
  <AnimatedBox style={[FADE, { opacity: isShown ? 1 : 0 }]} aria-hidden={!isShown}>
    <StyledText
      type="Caption"
      color="errorRed"
      center
      mt="m"
      mb={mb}
      maxFontSizeMultiplier={1.5}
      role={isShown && message ? 'alert' : undefined}
      testID="passcode-error"
    >
      {useTextValue(message) ?? ' '}
    </StyledText>
  </AnimatedBox>
);

const FADE = { transitionProperty: 'opacity', transitionDuration: 300 } as const;
