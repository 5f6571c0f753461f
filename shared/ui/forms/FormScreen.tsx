import type { ReactNode, Ref } from 'react';
import type { LayoutChangeEvent, ScrollViewInstance, ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { useAnimatedKeyboardOffset } from '@/shared/ui/hooks/useAnimatedKeyboardOffset';
import { AnimatedScreenBox } from '@/shared/ui/layout/AnimatedScreenBox';
import { Box } from '@/shared/ui/layout/Box';
import { ScrollableBox } from '@/shared/ui/layout/ScrollableBox';

interface FormScreenProps {
  /** The title and the fields. */
  children: ReactNode;
  /** What stands at the bottom of the screen as long as there is room. */
  footer?: ReactNode;
  /** Lies over the whole form. */
  overlay?: ReactNode;
  scrollRef?: Ref<ScrollViewInstance>;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** A form that stays above the keyboard, and scrolls where it is larger than the screen. */
export function FormScreen({ children, footer, overlay, scrollRef, onLayout }: FormScreenProps) {
  const keyboardOffset = useAnimatedKeyboardOffset({ insetBottomEnabled: true });
  return (
    <ScreenContainer style={{ paddingBottom: keyboardOffset }} onLayout={onLayout}>
      <ScrollableContainer ref={scrollRef} keyboardShouldPersistTaps="handled">
        <FormContentContainer role="form">
          <Box>{children}</Box>
          <Box mv="m">{footer}</Box>
        </FormContentContainer>
      </ScrollableContainer>
      {overlay}
    </ScreenContainer>
  );
}

const ScreenContainer = styled(AnimatedScreenBox).attrs({ colorMode: 'light', expanded: true })``;

const ScrollableContainer = styled(ScrollableBox).attrs({ expanded: true, bounces: false })``;

const FormContentContainer = styled(Box).attrs({ ph: 'm', expanded: true })`
  justify-content: space-between;
`;

/** A field keeps the room for its error, so that nothing moves when one shows. */
export const ROOM_FOR_ERROR: ViewStyle = { minHeight: 82 };
