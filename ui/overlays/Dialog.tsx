import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { noFocusRing } from '../controls/focusRing';
import { TapShield } from './TapShield';
import { useModalArea } from './useModalArea';

interface DialogProps {
  /** Called by the device's back button, by Escape, and by the gesture that screen readers have for it. */
  onClose: () => void;
  /** What the device's back button does in place of `onClose`. */
  onBack?: () => void;
  /** Names the dialog for screen readers. In a browser a heading inside the dialog takes precedence. */
  label?: string;
  /** True while the dialog closes: a second tap then does nothing, neither in the dialog nor on the screen beneath. */
  closing?: boolean;
  testID?: string;
  children: ReactNode;
}

/** Covers the app. Until it has gone, keyboard and screen reader stay within. */
export const Dialog = ({
  onClose,
  onBack,
  label = 'Dialog',
  closing = false,
  testID,
  children,
}: DialogProps) => (
  <View
    ref={useModalArea(onClose, onBack)}
    role="dialog"
    aria-modal
    aria-label={label}
    tabIndex={-1}
    // Otherwise phones leave this view out, and the screen reader isn't brought into the dialog.
    collapsable={false}
    onAccessibilityEscape={onClose}
    testID={testID}
    style={[StyleSheet.absoluteFill, noFocusRing]}
  >
    {children}
    {closing && <TapShield />}
  </View>
);
