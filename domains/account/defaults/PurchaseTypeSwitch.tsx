import type { ComponentProps } from 'react';
import { useWindowDimensions } from 'react-native';
import { AnimatedSwitch } from '@/ui/controls/AnimatedSwitch';

type PurchaseTypeSwitchProps = Pick<
  ComponentProps<typeof AnimatedSwitch>,
  'value' | 'onValueChange' | 'disabled' | 'label' | 'testID' | 'tracking'
>;

/** The labels are small on screens narrower than this, in points at the usual text size. */
const ROOM_FOR_BODY = 360;

/** At the left a purchase is paid now, at the right over six weeks. */
export function PurchaseTypeSwitch(choice: PurchaseTypeSwitchProps) {
  const { width, fontScale } = useWindowDimensions();
  return (
    <AnimatedSwitch
      {...choice}
      standard={false}
      size={{ width: width - 80, height: 36 }}
      thumbPadding={8}
      border
      shadow
      labelFont={width / fontScale < ROOM_FOR_BODY ? 'Caption' : 'Body'}
      largestLabel={2}
    />
  );
}
