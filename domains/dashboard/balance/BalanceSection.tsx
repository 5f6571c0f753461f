import type { MessageDescriptor } from 'react-intl';
import { focusRing } from '@/ui/controls/focusRing';
import { CircleFilled } from '@/ui/feedback/CircleFilled';
import { Box } from '@/ui/layout/Box';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { SlotAnimatedCurrency } from '@/ui/text/SlotAnimatedCurrency';
import type { SlotAnimatedNumberProps } from '@/ui/text/SlotAnimatedNumber';

/** The heights of the digits before and after the decimal point, in points. */
export type DigitHeights = Pick<SlotAnimatedNumberProps, 'height' | 'heightDecimal'>;

/** The card's amounts and labels grow with the phone's text size, but at most by this factor. */
export const LARGEST_FONT = 1.5;

interface BalanceSectionProps
  extends DigitHeights,
    Pick<SlotAnimatedNumberProps, 'value' | 'initialValue' | 'animationDuration' | 'onValueRendered'> {
  label: MessageDescriptor;
  /** The beginning of the test ids within the section. */
  name: string;
  /** Shows a green dot: the customer hasn't yet opened what a tap leads to. */
  isNew?: boolean;
  onPress?: () => void;
  testID: string;
}

/** An amount below its label. */
export function BalanceSection({ label, name, isNew, onPress, testID, ...amount }: BalanceSectionProps) {
  return (
    <SelectableBox colorMode="light" activeOpacity={0} onPress={onPress} style={focusRing} testID={testID}>
      <Box horizontal centered testID={`${name}-label-box`}>
        <FormattedMessage
          {...label}
          type="Caption"
          color="darkGrey"
          maxFontSizeMultiplier={LARGEST_FONT}
          testID={`${name}-label`}
        />
        {isNew && (
          <Box ml="s" testID="limit-builder-new">
            <CircleFilled color="varboGreen" />
          </Box>
        )}
      </Box>
      <Box mt="xs" testID={`${name}-amount-box`}>
        <SlotAnimatedCurrency
          {...amount}
          type="LargeTitle"
          decimalType="Title3"
          maxFontSizeMultiplier={LARGEST_FONT}
          testID={`${name}-amount`}
        />
      </Box>
    </SelectableBox>
  );
}
