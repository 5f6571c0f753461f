import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { formatCurrency, formatCurrencyAsWholeNumber, getCurrencySymbol } from '@/shared/domain/money';
import { unseen } from '@/shared/theme/colors';
import { customerCurrencySelector } from '@/state/customer/selectors';
import { Box } from '../layout/Box';
import { AbsoluteFillStyle } from '../layout/styleFragments';
import { SlotAnimatedNumber, type SlotAnimatedNumberProps } from './SlotAnimatedNumber';
import { StyledText } from './StyledText';

/** An amount in the customer's currency that rolls like a slot machine. A screen reader reads the final amount. */
export function SlotAnimatedCurrency({
  value,
  type = 'Body',
  showDecimal = true,
  color = 'slate',
  colorMode = 'light',
  maxFontSizeMultiplier = 1.4,
  testID = 'slot-animated-currency',
  ...roll
}: SlotAnimatedNumberProps) {
  const currency = useSelector(customerCurrencySelector);
  const text = { type, color, colorMode, maxFontSizeMultiplier };
  const spoken = showDecimal
    ? formatCurrency(currency, value)
    : formatCurrencyAsWholeNumber(currency, value && Math.round(value));
  return (
    <Box testID={`${testID}-${value}`}>
      <Box horizontal alignItems="flex-end" aria-hidden>
        <StyledText {...text}>{getCurrencySymbol(currency)}</StyledText>
        <SlotAnimatedNumber {...roll} {...text} value={value} showDecimal={showDecimal} testID={testID} />
      </Box>
      <Spoken {...text}>{spoken}</Spoken>
    </Box>
  );
}

/** The amount as screen readers read it out. It lies over the reels and can't be seen. */
const Spoken = styled(StyledText).attrs({ numberOfLines: 1 })`
  ${AbsoluteFillStyle}
  color: ${unseen};
`;
