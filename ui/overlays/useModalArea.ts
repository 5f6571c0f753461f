import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { readFrom } from '@/platform/screenReader';
import { useAndroidBackButton } from '../hooks/useAndroidBackButton';

/** Brings the screen reader into a dialog. The device's back button calls `onBack`, which closes it by default. */
export function useModalArea(onClose: () => void, onBack = onClose) {
  const area = useRef<HostInstance>(null);

  useAndroidBackButton(() => {
    onBack();
    return true;
  });

  useEffect(() => readFrom(area.current), []);
  return area;
}
