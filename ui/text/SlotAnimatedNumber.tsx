import { useEffect, useEffectEvent, useState } from 'react';
import { Box } from '../layout/Box';
import { AnimatedSlot, type SlotTextProps } from './AnimatedSlot';
import { DecimalContainer } from './DecimalContainer';
import { StyledText } from './StyledText';

export interface SlotAnimatedNumberProps extends SlotTextProps {
  /** The number that the reels roll to. */
  value?: number;
  /** The number that the reels start from. */
  initialValue?: number;
  decimalType?: SlotTextProps['type'];
  showDecimal?: boolean;
  /** In milliseconds. */
  animationDuration?: number;
  /** Called after each roll, even if the number has left the screen by then. A new function starts a new roll. */
  onValueRendered?: () => void;
  /** The height of the digits before the decimal point, in points. */
  height: number;
  heightDecimal: number;
  testID?: string;
}

const START_DELAY = 700;

/** Rolls from one number to another. All digits roll at once. */
export function SlotAnimatedNumber({
  value,
  initialValue,
  type = 'Body',
  decimalType,
  showDecimal = true,
  color = 'slate',
  colorMode = 'light',
  animationDuration = 300,
  maxFontSizeMultiplier = 1.4,
  onValueRendered,
  height,
  heightDecimal,
  testID = 'slot-animated-number',
}: SlotAnimatedNumberProps) {
  const [shown, setShown] = useState({ amount: initialValue, duration: 0 });
  const [whole, decimals] = splitNumber(shown.amount, showDecimal);
  const start = useEffectEvent(() => setShown({ amount: initialValue, duration: 0 }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: the number also rolls again when `showDecimal` changes.
  useEffect(() => {
    start();
    const roll = setTimeout(() => setShown({ amount: value, duration: animationDuration }), START_DELAY);
    if (onValueRendered) setTimeout(onValueRendered, START_DELAY + animationDuration);
    return () => clearTimeout(roll);
  }, [value, showDecimal, animationDuration, onValueRendered]);

  const text = { color, colorMode, maxFontSizeMultiplier };
  const reels = (digits: string, reel: { type: SlotTextProps['type']; height: number }) =>
    [...digits].map((digit, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a reel is known by its place.
      <AnimatedSlot key={place} value={Number(digit)} duration={shown.duration} {...text} {...reel} />
    ));
  return (
    <Box horizontal alignItems="flex-end" testID={testID}>
      {reels(whole, { type, height })}
      {showDecimal && (
        <DecimalContainer decimalMarginBottom={(height - heightDecimal) / 4}>
          <StyledText type={decimalType} {...text}>
            .
          </StyledText>
          {reels(decimals, { type: decimalType ?? type, height: heightDecimal })}
        </DecimalContainer>
      )}
    </Box>
  );
}

/** The digits before and after the decimal point. There are none if the amount is missing or negative. */
function splitNumber(amount: number | undefined, showDecimal: boolean): [string, string] {
  if (amount === undefined || !(amount >= 0)) return ['', ''];
  if (!showDecimal) return [String(Math.round(amount)), ''];
  const [whole = '', decimals = ''] = amount.toFixed(2).split('.');
  return [whole, decimals];
}
