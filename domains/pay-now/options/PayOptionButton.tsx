import styled from 'styled-components/native';
import { formatCurrency } from '@/shared/domain/money';
import { RadioButton } from '@/ui/controls/RadioButton';
import { TouchArea } from '@/ui/controls/TouchArea';
import { Box } from '@/ui/layout/Box';
import { StyledText } from '@/ui/text/StyledText';
import { type TextValue, useTextValue } from '@/ui/text/TextValue';

interface PayOptionButtonProps {
  text: TextValue;
  paymentAmount?: number;
  paymentCurrency: string;
  active: boolean;
  onPress: () => void;
  testID: string;
}

/** One way to pay, and what it comes to. */
export const PayOptionButton = ({
  text,
  paymentAmount,
  paymentCurrency,
  active,
  onPress,
  testID,
}: PayOptionButtonProps) => (
  <Row role="radio" aria-checked={active} active={active} onPress={onPress} testID={testID}>
    <Box expanded>
      <StyledText>{useTextValue(text)}</StyledText>
      {Boolean(paymentAmount) && (
        <StyledText type="BodyBold">{formatCurrency(paymentCurrency, paymentAmount)}</StyledText>
      )}
    </Box>
    <RadioButton checked={active} checkedColor="forestGreen" uncheckedColor="forestGreen" />
  </Row>
);

/** Border and padding always add up to the same width, so that nothing moves when an option is chosen. */
const Row = styled(TouchArea)<{ active: boolean }>(({ theme: { colors, spacing }, active }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.values.m,
  minHeight: 64,
  borderRadius: 12,
  borderWidth: active ? 2 : 1,
  padding: spacing.values.m - (active ? 2 : 1),
  borderColor: active ? colors.forestGreen : colors.mossGreen,
  backgroundColor: active ? colors.paleGreen : colors.white,
}));
