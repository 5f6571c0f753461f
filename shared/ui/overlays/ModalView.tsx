import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { KeyboardAvoidingView, Modal, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import styled from 'styled-components/native';
import { noFocusRing } from '../controls/focusRing';
import { GestureHandlerRootView } from '../gestureViews';
import { APP_COLORS } from '../theme/legacyPalette';
import { Backdrop } from './Backdrop';

export interface ModalOptions {
  /** The white box around the content. */
  useDefaultContainer?: boolean;
  marginHorizontal?: number;
  /** A tap beside the dialog and the device's back button close it. */
  dismissable?: boolean;
  /** Moves the dialog down, in points. */
  top?: number;
}

interface ModalViewProps extends ModalOptions {
  children: ReactNode;
  closing: boolean;
  /** The customer wants the dialog closed. */
  onClose: () => void;
  /** The dialog has faded out. */
  onClosed: () => void;
}

const FADE = 250;
const RISE = 24;
/** In a browser window a dialog is no wider than on the largest phone. */
const PHONE_WIDTH = 430;

/** A dialog over a dimmed screen. */
export function ModalView({
  children,
  closing,
  onClose,
  onClosed,
  useDefaultContainer = true,
  marginHorizontal = 40,
  dismissable = true,
  top,
}: ModalViewProps) {
  const shown = useSharedValue(0);
  const fade = useAnimatedStyle(() => ({ opacity: shown.get() }));
  const rise = useAnimatedStyle(() => ({ transform: [{ translateY: (1 - shown.get()) * RISE }] }));
  const closed = useEffectEvent(onClosed);

  useEffect(() => {
    const end = (finished?: boolean) => {
      'worklet';
      if (finished && closing) scheduleOnRN(closed);
    };
    shown.set(withTiming(closing ? 0 : 1, { duration: FADE }, end));
  }, [closing, shown]);

  const dismiss = () => {
    if (dismissable) onClose();
  };
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={dismiss}
      aria-label="Dialog"
    >
      <GestureHandlerRootView style={styles.root}>
        <Animated.View style={[styles.root, fade]}>
          <Backdrop onPress={dismiss} />
          <KeyboardAvoidingView
            behavior="padding"
            style={[styles.room, { paddingHorizontal: marginHorizontal, top }]}
          >
            <Animated.View
              tabIndex={-1}
              style={[styles.dialog, { maxWidth: PHONE_WIDTH - 2 * marginHorizontal }, rise]}
            >
              {useDefaultContainer ? <DefaultModalContainer>{children}</DefaultModalContainer> : children}
            </Animated.View>
          </KeyboardAvoidingView>
        </Animated.View>
      </GestureHandlerRootView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1 },
  room: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 48,
    pointerEvents: 'box-none',
  },
  dialog: { ...noFocusRing, flexShrink: 1, width: '100%' },
});

const DefaultModalContainer = styled(View)`
  padding: 20px;
  min-height: 160px;
  border-radius: 7px;
  background-color: ${APP_COLORS.white};
`;
