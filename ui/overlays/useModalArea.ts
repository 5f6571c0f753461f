import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { readFrom } from '@/platform/screenReader';
import { useAndroidBackButton } from '../hooks/useAndroidBackButton';

/** Brings the screen reader into what lies over the app. The device's back button closes it, unless told otherwise. */
export function useModalArea(onClose: () => void, onBack = onClose) {
  const area = useRef<HostInstance>(null);

  useAndroidBackButton(() => {
    onBack();
    return true;
  });

  useEffect(() => readFrom(area.current), []);
  return area;
}
