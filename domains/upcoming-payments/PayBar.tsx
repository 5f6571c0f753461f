import styled from 'styled-components/native';
import { Button, type ButtonProps } from '@/ui/controls/Button';
import { Box } from '@/ui/layout/Box';
import { ShadowStyle } from '@/ui/layout/styleFragments';

/** The pay button. It stands below the list and covers none of it. */
export const PayBar = (button: ButtonProps) => (
  <PaymentButtonContainer>
    <Button testID="make-a-multiple-payment" {...button} />
  </PaymentButtonContainer>
);

const PaymentButtonContainer = styled(Box).attrs({ colorMode: 'light', pv: 's', ph: 'm' })`
  ${ShadowStyle}
`;
