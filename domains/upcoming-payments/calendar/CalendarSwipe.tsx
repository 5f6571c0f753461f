import type { ReactNode } from 'react';
import { View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { dropClick } from '@/ui/controls/dropClick';
import { TOUCH_ACTION } from '@/ui/controls/touchAction';
import { KeepsTab } from '@/ui/layout/KeepsTab';
import { CALENDAR_SWIPE_THRESHOLD } from './constants';

interface CalendarSwipeProps {
  onSwipeRight: () => void;
  onSwipeLeft: () => void;
  children: ReactNode;
}

/** In points. A touch that moves less to the side is no swipe: it scrolls the list or presses a day. */
const STEADY = 10;

/** Reacts to swipes over the calendar inside it, and keeps them from switching to another tab. */
export function CalendarSwipe({ onSwipeRight, onSwipeLeft, children }: CalendarSwipeProps) {
  const swipe = usePanGesture({
    [TOUCH_ACTION]: 'pan-y',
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
      <GestureDetector gesture={swipe}>
        <View>{children}</View>
      </GestureDetector>
    </KeepsTab>
  );
}
