import { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import styled from 'styled-components/native';
import type { ThemedColor } from '@/shared/theme/colors';
import { TouchArea } from '../controls/TouchArea';
import { AnimatedBox } from '../layout/AnimatedBox';
import { StyledText } from '../text/StyledText';
import { type TextValue, useTextValue } from '../text/TextValue';

export interface DismissButtonsProps {
  buttonTapped: () => void;
  /** Called when the keyboard's focus reaches the button. */
  onFocus: () => void;
  /** Called when the keyboard's focus leaves the button. */
  onBlur: () => void;
  /** 0 while the banner covers the button, 1 once the whole button shows, more if the swipe goes on. */
  dragX: SharedValue<number>;
  text: TextValue;
  ctaColor: ThemedColor;
}

const TRAVEL = 80;

/** The button that a swipe over a banner uncovers. It moves in along with the finger. */
export function DismissButtons({
  buttonTapped,
  onFocus,
  onBlur,
  dragX,
  text,
  ctaColor,
}: DismissButtonsProps) {
  const label = useTextValue(text);
  const travel = useAnimatedStyle(() => ({
    transform: [{ translateX: TRAVEL * (1 - Math.min(Math.max(dragX.get(), 0), 1)) }],
  }));
  return (
    <AnimatedBox style={travel}>
      <ButtonContainer onPress={buttonTapped} onFocus={onFocus} onBlur={onBlur} testID="banner-dismiss">
        <StyledText type="CaptionBold" center {...ctaColor}>
          {label}
        </StyledText>
      </ButtonContainer>
    </AnimatedBox>
  );
}

const ButtonContainer = styled(TouchArea)`
  width: 85px;
  height: 100%;
  justify-content: center;
`;
