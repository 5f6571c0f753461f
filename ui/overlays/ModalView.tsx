import { createContext, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { APP_COLORS } from '@/shared/theme/legacyPalette';
import { spacing } from '@/shared/theme/spacing';
import { Backdrop } from './Backdrop';
import { Dialog } from './Dialog';

export interface ModalOptions {
  /** Draws a white box around the content. A `ModalBox` never gets one, since it draws its own. */
  useDefaultContainer?: boolean;
  marginHorizontal?: number;
  /** Whether a tap beside the dialog, or the device's back button, closes it. */
  dismissable?: boolean;
  /** Moves the dialog down, in points. */
  top?: number;
}

interface ModalViewProps extends ModalOptions {
  children: ReactNode;
  closing: boolean;
  /** Called when the customer wants to close the dialog. */
  onClose: () => void;
  /** Called once the dialog has faded out. */
  onClosed: () => void;
}

/** Content that draws a box of its own calls this, so that the dialog leaves out its white box. */
export const OwnBoxContext = createContext<(hasOwnBox: true) => void>(() => {});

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
  const [hasOwnBox, setHasOwnBox] = useState(!useDefaultContainer);
  const insets = useSafeAreaInsets();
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
    <Dialog onClose={dismiss} closing={closing}>
      <Animated.View style={[styles.screen, fade]}>
        <Backdrop onPress={dismiss} />
        <KeyboardAvoidingView behavior="padding" style={styles.aboveKeyboard}>
          <View
            style={[
              styles.room,
              {
                top,
                paddingHorizontal: marginHorizontal,
                paddingVertical: Math.max(insets.top, insets.bottom) + spacing.values.m,
              },
            ]}
          >
            <Animated.View
              style={[
                styles.dialog,
                { maxWidth: PHONE_WIDTH - 2 * marginHorizontal },
                !hasOwnBox && styles.box,
                rise,
              ]}
            >
              <OwnBoxContext value={setHasOwnBox}>{children}</OwnBoxContext>
            </Animated.View>
          </View>
        </KeyboardAvoidingView>
      </Animated.View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  aboveKeyboard: { flex: 1, pointerEvents: 'box-none' },
  room: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  dialog: { flexShrink: 1, width: '100%' },
  box: { minHeight: 160, padding: 20, borderRadius: 7, backgroundColor: APP_COLORS.white },
});
