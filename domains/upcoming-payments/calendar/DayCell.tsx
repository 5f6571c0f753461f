import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { colors, readableGrey } from '@/shared/theme/colors';
import { TouchArea } from '@/ui/controls/TouchArea';
import { FONT_CIRCULAR_BOOK } from '@/ui/text/fonts';
import type { CalendarDayProps } from './Calendar';

interface DayCellProps extends Pick<CalendarDayProps, 'day' | 'label' | 'mark' | 'isDisabled' | 'onPress'> {
  /** By default the number is slate, or grey on an unmarked day that can't be chosen. */
  numberColor?: string;
  /** The style of the view behind the number. */
  numberStyle: ViewStyle;
  /** Stands below the number. Screen readers skip it. */
  children?: ReactNode;
}

/** What all days of the calendars have in common. There are many of them, so each has as few views as possible. */
export const DayCell = ({
  day,
  label,
  mark,
  isDisabled,
  numberColor = isDisabled && !mark ? readableGrey : colors.slate,
  numberStyle,
  onPress,
  children,
}: DayCellProps) => (
  <View style={styles.cell}>
    <TouchArea
      aria-label={label}
      selected={mark !== undefined}
      disabled={isDisabled}
      onPress={() => onPress(day)}
      testID={testIDOf(day)}
      style={styles.touchArea}
    >
      <View style={[styles.frame, numberStyle]}>
        <Text maxFontSizeMultiplier={LARGEST_NUMBER} style={[styles.number, { color: numberColor }]}>
          {Number(day.slice(-2))}
        </Text>
      </View>
    </TouchArea>
    {children && (
      <View aria-hidden style={styles.below} testID={`${testIDOf(day)}-label`}>
        {children}
      </View>
    )}
  </View>
);

const testIDOf = (day: string) => `calendar-day-${Number(day.slice(-2))}`;

/** How far the phone's text size enlarges a number. Seven numbers have to fit side by side. */
const LARGEST_NUMBER = 1.5;
/** The height that is left for `children` below the number, in points. */
const ROOM_BELOW = 20;

const styles = StyleSheet.create({
  cell: { flex: 1, minWidth: 0 },
  touchArea: { paddingBottom: ROOM_BELOW },
  frame: { alignItems: 'center' },
  number: { fontFamily: FONT_CIRCULAR_BOOK, fontSize: 16, lineHeight: 24 },
  below: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: ROOM_BELOW,
    alignItems: 'center',
    pointerEvents: 'none',
  },
});
