import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';
import { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { hideMessage, useFlashMessage } from '@/platform/flashMessage';
import { spacing } from '@/shared/theme/spacing';
import { useKeyboardHeight } from '@/ui/hooks/useKeyboardHeight';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';

/** How far above the screen's lower edge a toast usually stands, in points. */
const USUAL_PLACE = 98;

/** How much higher a toast stands if it leaves the lowest button free. That button may lie above the tab bar. */
const ABOVE_BUTTON = 75;

/** Shows the app's toasts above its screens and dialogs, and above the keyboard. A tap sends one away. */
export function V4ToastMessage({ ref }: { ref?: ComponentProps<typeof Box>['ref'] }) {
  const toast = useFlashMessage();
  const keyboard = useKeyboardHeight();
  const { bottom } = useSafeAreaInsets();

  return (
    <Place ref={ref} bottom={Math.max(USUAL_PLACE, keyboard + bottom + spacing.values.s)} role="status">
      {toast && (
        <AnimatedBox
          key={toast.message}
          entering={FadeInDown}
          exiting={FadeOutDown}
          marginBottom={toast.aboveButton ? ABOVE_BUTTON : 0}
        >
          <Toast onPress={hideMessage} role="presentation">
            <StyledText color="white" center>
              {toast.message}
            </StyledText>
          </Toast>
        </AnimatedBox>
      )}
    </Place>
  );
}

const Place = styled(Box)`
  position: absolute;
  left: 0;
  right: 0;
  pointer-events: box-none;
`;

const Toast = styled(Pressable)`
  align-items: center;
  margin: 0 ${({ theme }) => theme.spacing.px.m};
  padding: ${({ theme }) => theme.spacing.px.m};
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.slate};
`;
