import { Box } from '@/ui/layout/Box';
import type { PayOption, PayOptionName } from './PayOption';
import { PayOptionButton } from './PayOptionButton';

interface PayOptionsProps {
  options: PayOption[];
  currency: string;
  selectedPayOption: PayOptionName | undefined;
  onOptionSelected: (option: PayOptionName) => void;
  testID: string;
}

/** The ways to pay, of which one is chosen. */
export const PayOptions = ({
  options,
  currency,
  selectedPayOption,
  onOptionSelected,
  testID,
}: PayOptionsProps) => (
  <Box role="radiogroup" gap={16} testID={testID}>
    {options.map(({ option, text, amount, testID: rowTestID }) => (
      <PayOptionButton
        key={option}
        text={text}
        paymentAmount={amount}
        paymentCurrency={currency}
        active={option === selectedPayOption}
        onPress={() => onOptionSelected(option)}
        testID={rowTestID}
      />
    ))}
  </Box>
);
