import { type ReactNode, useRef } from 'react';
import {
  type HostInstance,
  Keyboard,
  type LayoutChangeEvent,
  Platform,
  type ScrollViewInstance,
  StyleSheet,
  TextInput,
  View,
  type ViewStyle,
} from 'react-native';
import styled from 'styled-components/native';
import { spacing } from '@/shared/theme/spacing';
import { LoadingIndicator } from '../feedback/LoadingIndicator';
import { useAnimatedKeyboardOffset } from '../hooks/useAnimatedKeyboardOffset';
import { AnimatedScreenBox } from '../layout/AnimatedScreenBox';
import { Box } from '../layout/Box';
import { ScrollableBox } from '../layout/ScrollableBox';

interface FormScreenProps {
  /** The title and the fields. */
  children: ReactNode;
  /** What stands at the bottom of the screen as long as there is room. */
  footer?: ReactNode;
  /** Lies over the whole form. */
  overlay?: ReactNode;
  /** Covers the form while its request is under way. What the customer has typed stays in it. */
  isLoading?: boolean;
  /** On an iPhone, lets the customer drag the form even if all of it is in sight. */
  bounces?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** Dragging the form closes the keyboard. In a browser each scroll would, also the form's own scroll to a field. */
const KEYBOARD_DISMISSAL = Platform.OS === 'web' ? 'none' : 'on-drag';

/** A form that stays above the keyboard. It scrolls to the field that is being filled in. */
export function FormScreen({
  children,
  footer,
  overlay,
  isLoading = false,
  bounces = false,
  onLayout,
}: FormScreenProps) {
  const scrollView = useRef<ScrollViewInstance>(null);
  const content = useRef<HostInstance>(null);

  const showField = () => {
    if (!content.current || !Keyboard.isVisible()) return;
    TextInput.State.currentlyFocusedInput()?.measureLayout(content.current, (_x, y) =>
      scrollView.current?.scrollTo({ y: y - spacing.values.l, animated: true }),
    );
  };
  const keyboardOffset = useAnimatedKeyboardOffset({ insetBottomEnabled: true, onKeyboardShown: showField });

  return (
    <ScreenContainer style={{ paddingBottom: keyboardOffset }} onLayout={onLayout}>
      <ScrollableContainer
        ref={scrollView}
        bounces={bounces}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={KEYBOARD_DISMISSAL}
      >
        <FormContentContainer ref={content} role="form" aria-hidden={isLoading} onFocus={showField}>
          <Box>{children}</Box>
          <Box mv="m">{footer}</Box>
        </FormContentContainer>
      </ScrollableContainer>
      {isLoading && (
        <View style={StyleSheet.absoluteFill}>
          <LoadingIndicator fullscreen colorMode="light" />
        </View>
      )}
      {overlay}
    </ScreenContainer>
  );
}

const ScreenContainer = styled(AnimatedScreenBox).attrs({ colorMode: 'light', expanded: true })``;

const ScrollableContainer = styled(ScrollableBox).attrs({ expanded: true })``;

const FormContentContainer = styled(Box).attrs({ ph: 'm', expanded: true })`
  justify-content: space-between;
`;

/** A field keeps the room for its error, so that nothing moves when one shows. */
export const ROOM_FOR_ERROR: ViewStyle = { minHeight: 82 };
