import { useIntl } from 'react-intl';
import { css, useReducedMotion } from 'react-native-reanimated';
import type { Currency } from '@/shared/domain/country';
import { formatCurrency } from '@/shared/domain/money';
import { DeltaArrow } from '@/ui/icons/DeltaArrow';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { messages } from './messages';

interface LimitChangeProps {
  /** Not zero. */
  delta: number;
  currency: Currency;
}

/** How far the limit has moved since the last look: an arrow and the amount, for screen readers in words. */
export function LimitChange({ delta, currency }: LimitChangeProps) {
  const { formatMessage } = useIntl();
  const isMotionReduced = useReducedMotion();
  const { words, color, motion } = delta < 0 ? FALL : RISE;
  const [amount] = formatCurrency(currency, Math.abs(delta)).split('.');
  return (
    <AnimatedBox
      horizontal
      centered
      gap={4}
      mt="s"
      accessible
      role="img"
      aria-label={formatMessage(words, { amount })}
      style={!isMotionReduced && motion}
      testID="limit-change"
    >
      <DeltaArrow $negative={delta < 0} color={color} colorMode="light" />
      <FormattedMessage
        {...messages.byAmount}
        values={{ amount }}
        type="Caption"
        color={color}
        colorMode="light"
        maxFontSizeMultiplier={1.4}
      />
    </AnimatedBox>
  );
}

const comeFrom = (translateY: number) => ({
  animationName: css.keyframes({
    from: { opacity: 0, transform: [{ translateY }] },
    to: { opacity: 1, transform: [{ translateY: 0 }] },
  }),
  animationDuration: 1000,
});

const FALL = { words: messages.limitDecreased, color: 'errorRed', motion: comeFrom(-4) } as const;
const RISE = { words: messages.limitIncreased, color: 'green', motion: comeFrom(4) } as const;
