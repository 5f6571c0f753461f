import type { MessageDescriptor } from 'react-intl';
import { StyleSheet } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { formatCurrency } from '@/shared/domain/money';
import { colors } from '@/shared/theme/colors';
import { customerCurrencySelector } from '@/state/customer/selectors';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { BlurBox } from '@/ui/layout/BlurBox';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { SlotAnimatedCurrency } from '@/ui/text/SlotAnimatedCurrency';
import { StyledText } from '@/ui/text/StyledText';
import { DialArcs } from './DialArcs';
import { DialDelta } from './DialDelta';
import { useDialText } from './useDialText';

export const AnimatedDialLabelType = { Text: 'Text', Currency: 'Currency' } as const;
export type AnimatedDialLabelType = (typeof AnimatedDialLabelType)[keyof typeof AnimatedDialLabelType];

interface AnimatedDialProps {
  /** The width of the half circle plus `strokeWidth`, in points. */
  size: number;
  strokeWidth?: number;
  backgroundArcColor?: string;
  arcColor?: string;
  title?: MessageDescriptor;
  value?: number;
  minValue?: number;
  maxValue?: number;
  /** By how much the value has risen or, if negative, fallen. */
  deltaValue?: number;
  labelType?: AnimatedDialLabelType;
  loading?: boolean;
  blur?: boolean;
  /** Whether the digits roll to the value. */
  animateValue?: boolean;
}

/** A half circle that shows a value as its filled part, with `minValue` and `maxValue` written at its ends. */
export function AnimatedDial({
  size,
  strokeWidth = 14,
  backgroundArcColor = colors.paleGreen,
  arcColor = colors.emeraldGreen,
  title,
  value,
  minValue = 0,
  maxValue,
  deltaValue = 0,
  labelType = AnimatedDialLabelType.Text,
  loading = false,
  blur = false,
  animateValue = false,
}: AnimatedDialProps) {
  const currency = useSelector(customerCurrencySelector);
  const isMotionReduced = useReducedMotion();
  const hasValues = Boolean(value || minValue || maxValue);
  const appearing = useDialText(!loading && hasValues);
  const share = !loading && value && maxValue ? value / (maxValue - minValue) : 0;

  const label = (amount = 0) =>
    labelType === AnimatedDialLabelType.Currency
      ? formatCurrency(currency, amount).split('.')[0]
      : String(amount);
  return (
    <Box width={size + 2 * strokeWidth} height={size / 2 + strokeWidth + BELOW_ARC}>
      <DialArcs
        size={size}
        strokeWidth={strokeWidth}
        backgroundArcColor={backgroundArcColor}
        arcColor={arcColor}
        share={share}
        loading={loading}
      />
      {!loading && hasValues && (
        <>
          <AnimatedBox
            horizontal
            justifyContent="space-between"
            style={[styles.ends, { paddingHorizontal: 1.5 * strokeWidth }, appearing]}
          >
            <StyledText type="Caption" color="darkGrey" maxFontSizeMultiplier={LARGEST_FONT}>
              {label(minValue)}
            </StyledText>
            <StyledText type="Caption" color="darkGrey" maxFontSizeMultiplier={LARGEST_FONT}>
              {label(maxValue)}
            </StyledText>
          </AnimatedBox>
          <AnimatedBox centered style={[styles.centre, { bottom: 2 * strokeWidth + 16 }, appearing]}>
            {title && (
              <FormattedMessage {...title} type="Caption" mb="s" maxFontSizeMultiplier={LARGEST_FONT} />
            )}
            {animateValue ? (
              <SlotAnimatedCurrency
                value={value}
                initialValue={isMotionReduced ? value : minValue}
                type="Title1"
                decimalType="Title1"
                height={35}
                heightDecimal={35}
                animationDuration={isMotionReduced ? 0 : 1000}
                color="emeraldGreen"
                maxFontSizeMultiplier={1}
                testID="credit-limit-amount"
              />
            ) : (
              <StyledText type="LargeTitle" maxFontSizeMultiplier={LARGEST_FONT}>
                {label(value)}
              </StyledText>
            )}
            <DialDelta delta={deltaValue} amount={label(Math.abs(deltaValue))} />
          </AnimatedBox>
        </>
      )}
      {blur && <BlurBox blurType="light" blurAmount={8} style={StyleSheet.absoluteFill} />}
    </Box>
  );
}

/** The height of the space below the arc, in points. */
const BELOW_ARC = 48;
const LARGEST_FONT = 1.4;

const styles = StyleSheet.create({
  ends: { position: 'absolute', left: 0, right: 0, bottom: 16 },
  centre: { position: 'absolute', left: 0, right: 0 },
});
