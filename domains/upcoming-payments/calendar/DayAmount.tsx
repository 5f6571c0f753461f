import { useWindowDimensions } from 'react-native';
import type { ColorName } from '@/shared/theme/colors';
import { StyledText } from '@/ui/text/StyledText';
import { fittingSize } from './fittingSize';

interface DayAmountProps {
  color: ColorName;
  children: string;
}

/** The width of the calendar's left and right margins together, in points. */
const MARGINS = 48;
const LARGEST = 10;

/** The sum that is due on a day of the calendar, in letters small enough for the width of the day. */
export function DayAmount({ color, children }: DayAmountProps) {
  const { width, fontScale } = useWindowDimensions();
  const fontSize = fittingSize(children, { largest: LARGEST * fontScale, room: (width - MARGINS) / 7 });
  return (
    <StyledText
      type="CaptionSmall"
      color={color}
      numberOfLines={1}
      allowFontScaling={false}
      style={{ fontSize, lineHeight: undefined }}
    >
      {children}
    </StyledText>
  );
}
