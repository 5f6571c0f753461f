import type { ReactNode } from 'react';
import { View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { KeepsTab } from '@/domains/purchases/list/KeepsTab';
import { dropClick } from '@/domains/storefront/rows/dropClick';
import { CALENDAR_SWIPE_THRESHOLD } from './constants';

interface CalendarSwipeProps {
  onSwipeRight: () => void;
  onSwipeLeft: () => void;
  children: ReactNode;
}

/** What moves less sideways scrolls the list, or presses. In points. */
const STEADY = 10;

/** Around a calendar. The tabs stay where they are meanwhile. */
export function CalendarSwipe({ onSwipeRight, onSwipeLeft, children }: CalendarSwipeProps) {
  const swipe = usePanGesture({
    runOnJS: true,
    activeOffsetX: [-STEADY, STEADY],
    onDeactivate: ({ translationX }) => {
      dropClick();
      if (translationX > CALENDAR_SWIPE_THRESHOLD) onSwipeRight();
      if (translationX < -CALENDAR_SWIPE_THRESHOLD) onSwipeLeft();
    },
  });
  return (
    <KeepsTab>
      <GestureDetector gesture={swipe} touchAction="pan-y">
        <View>{children}</View>
      </GestureDetector>
    </KeepsTab>
  );
}
