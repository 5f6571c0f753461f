import { useEffect, useRef } from 'react';
import { AccessibilityInfo, type HostInstance } from 'react-native';
import { useAndroidBackButton } from '../hooks/useAndroidBackButton';

/** Brings the screen reader into what lies over the app. The device's back button closes it. */
export function useModalArea(onClose: () => void) {
  const area = useRef<HostInstance>(null);

  useAndroidBackButton(() => {
    onClose();
    return true;
  });

  useEffect(() => {
    if (area.current) AccessibilityInfo.sendAccessibilityEvent(area.current, 'focus');
  }, []);
  return area;
}
