import {
  BottomSheetScrollView,
  type BottomSheetScrollViewMethods,
  KEYBOARD_STATUS,
  useBottomSheetInternal,
} from '@gorhom/bottom-sheet';
import { type ReactNode, type RefObject, useRef, useState } from 'react';
import { type FocusEvent, type HostInstance, Keyboard, StyleSheet, TextInput, View } from 'react-native';
import Animated, { useAnimatedReaction, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { colors } from '@/shared/theme/colors';
import { spacing } from '@/shared/theme/spacing';
import { handleLayout } from '../layout/handleLayout';
import { Still } from '../layout/Still';
import { SheetFieldContext } from './SheetFieldContext';

interface SheetContentProps {
  ref: RefObject<HostInstance | null>;
  isList: boolean;
  isClosing: boolean;
  footer?: ReactNode;
  /** The space below the content, in points. */
  room: number;
  children: ReactNode;
}

/** What a sheet holds. Unless it is a list, it can scroll where the screen or the keyboard leaves too little room. */
export function SheetContent({ ref: content, isList, isClosing, footer, room, children }: SheetContentProps) {
  const [footerHeight, setFooterHeight] = useState(0);
  const { animatedKeyboardState, animatedLayoutState, animatedPosition, animatedSheetHeight } =
    useBottomSheetInternal();
  const scrollView = useRef<BottomSheetScrollViewMethods>(null);

  // The keyboard covers the device's lower edge. A sheet that stands on the keyboard needs no room for that edge.
  const [isOnKeyboard, setIsOnKeyboard] = useState(false);
  const roomBelow = isOnKeyboard ? spacing.values.s : room;
  useAnimatedReaction(
    () => animatedKeyboardState.get().status === KEYBOARD_STATUS.SHOWN,
    (isShown, before) => {
      if (isShown !== (before ?? false)) scheduleOnRN(setIsOnKeyboard, isShown);
    },
  );

  // The sheet's height when it last stood still.
  const restingHeight = useSharedValue(Number.MAX_VALUE);
  useAnimatedReaction(
    () => animatedLayoutState.get().containerHeight - animatedPosition.get() === animatedSheetHeight.get(),
    (isResting) => isResting && restingHeight.set(animatedSheetHeight.get()),
  );
  // The footer moves with a sheet that opens, closes or is dragged, but stays at the lower edge of the screen while the
  // content grows or shrinks. In the normal flow it would sway: the library lets the content's height lag behind.
  const footerPlace = useAnimatedStyle(() => {
    const { containerHeight, handleHeight } = animatedLayoutState.get();
    const heightInSight = containerHeight - animatedPosition.get();
    const height = Math.max(heightInSight, Math.min(restingHeight.get(), animatedSheetHeight.get()));
    return { transform: [{ translateY: Math.max(0, height - handleHeight - footerHeight) }] };
  });

  // Tells the sheet which field has the focus. The sheet follows the keyboard only for a field of its own.
  const setTarget = (target?: number) => animatedKeyboardState.set((state) => ({ ...state, target }));
  const fieldEvents = {
    onFocus: ({ nativeEvent }: FocusEvent) => setTarget(nativeEvent.target),
    onBlur: () => setTarget(),
  };

  // Puts the field right at the top, so that on a small phone the button below it shows too.
  const showField = () => {
    if (!content.current || !Keyboard.isVisible()) return;
    TextInput.State.currentlyFocusedInput()?.measureLayout(content.current, (_x, y) =>
      scrollView.current?.scrollTo({ y: y - spacing.values.xs, animated: false }),
    );
  };

  // As the sheet closes, the screen may reset the content at once, which nobody should see.
  const shown = (
    <SheetFieldContext value={fieldEvents}>
      <Still isStill={isClosing}>{children}</Still>
    </SheetFieldContext>
  );
  if (isList) {
    return (
      <View ref={content} collapsable={false} style={[styles.list, { paddingBottom: room }]}>
        {shown}
      </View>
    );
  }
  return (
    <>
      <BottomSheetScrollView ref={scrollView} keyboardShouldPersistTaps="handled" onLayout={showField}>
        <View ref={content} collapsable={false} style={{ paddingBottom: footer ? footerHeight : roomBelow }}>
          {shown}
        </View>
      </BottomSheetScrollView>
      {footer && (
        <Animated.View
          // Lies over the space that the content leaves for it.
          style={[styles.footer, { paddingBottom: room }, footerPlace]}
          onLayout={handleLayout(setFooterHeight)}
        >
          <Still isStill={isClosing}>{footer}</Still>
        </Animated.View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  footer: { position: 'absolute', top: 0, right: 0, left: 0, backgroundColor: colors.white },
});
