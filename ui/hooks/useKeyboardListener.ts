import { useEffect } from 'react';
import { Keyboard, type KeyboardEvent, Platform } from 'react-native';

interface KeyboardHandlers {
  onShow?: (event: KeyboardEvent) => void;
  onHide?: (event: KeyboardEvent) => void;
}

// Only iOS sends an event before the keyboard moves, which lets content move along with it.
const EVENTS =
  Platform.OS === 'ios'
    ? ({ show: 'keyboardWillShow', hide: 'keyboardWillHide' } as const)
    : ({ show: 'keyboardDidShow', hide: 'keyboardDidHide' } as const);

export function useKeyboardListener({ onShow, onHide }: KeyboardHandlers) {
  useEffect(() => {
    if (!onShow) return;
    const subscription = Keyboard.addListener(EVENTS.show, onShow);
    return () => subscription.remove();
  }, [onShow]);

  useEffect(() => {
    if (!onHide) return;
    const subscription = Keyboard.addListener(EVENTS.hide, onHide);
    return () => subscription.remove();
  }, [onHide]);
}
