import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { GestureDetector, useManualGesture } from 'react-native-gesture-handler';
import { Box } from './Box';

/** What lies in here is swiped itself: the tabs stay meanwhile. */
export function KeepsTab({ children }: { children: ReactNode }) {
  const navigation = useNavigation();
  const touch = useManualGesture({
    runOnJS: true,
    onBegin: () => navigation.setOptions({ swipeEnabled: false }),
    onFinalize: () => navigation.setOptions({ swipeEnabled: true }),
  });
  return (
    <GestureDetector gesture={touch}>
      <Box>{children}</Box>
    </GestureDetector>
  );
}
