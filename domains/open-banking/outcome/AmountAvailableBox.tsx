import { StyleSheet } from 'react-native';
import styled from 'styled-components/native';
import { BlurBox } from '@/ui/layout/BlurBox';
import { Box } from '@/ui/layout/Box';
import { FormattedCurrency } from '@/ui/text/FormattedCurrency';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { increasedMessages as messages } from './messages';

interface AmountAvailableBoxProps {
  availableAmount: number;
  currency: string;
}

/** A box in the lower half of the picture, with the amount that the customer can spend now. */
export const AmountAvailableBox = ({ availableAmount, currency }: AmountAvailableBoxProps) => (
  <>
    <Box expanded maxHeight={109} />
    <Raised>
      <BlurBox
        blurType="light"
        blurAmount={10}
        borderRadius={10}
        overflow="hidden"
        style={StyleSheet.absoluteFill}
      />
      <FormattedMessage {...messages.amountAvailableToSplit} type="CaptionSmall" color="darkGrey" />
      <FormattedCurrency amount={availableAmount} currency={currency} decimalNumberType="Caption" />
    </Raised>
  </>
);

const Raised = styled(Box).attrs({ ph: 'm', pv: 's', justifyContent: 'center' })`
  align-self: flex-start;
  margin: 0 0 12px 9px;
  min-width: 165px;
  min-height: 78px;
  border-radius: 10px;
  background-color: ${({ theme }) => theme.colors.paleGreen};
  box-shadow: 0 4px 7px ${({ theme }) => theme.colors.slate}38;
`;
