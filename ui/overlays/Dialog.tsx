import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { noFocusRing } from '../controls/focusRing';
import { TapShield } from './TapShield';
import { useModalArea } from './useModalArea';

interface DialogProps {
  /** Called by the device's back button, by Escape, and by the gesture that screen readers have for it. */
  onClose: () => void;
  /** What the device's back button does in place of that. */
  onBack?: () => void;
  /** For screen readers. A heading within it names it better. */
  label?: string;
  /** On its way out: a second tap does nothing more, neither here nor beneath. */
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
    // Or phones leave the view out, and the screen reader is sent nowhere.
    collapsable={false}
    onAccessibilityEscape={onClose}
    testID={testID}
    style={[StyleSheet.absoluteFill, noFocusRing]}
  >
    {children}
    {closing && <TapShield />}
  </View>
);
