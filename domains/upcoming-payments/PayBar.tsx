import styled from 'styled-components/native';
import { Button, type ButtonProps } from '@/ui/controls/Button';
import { Box } from '@/ui/layout/Box';
import { ShadowStyle } from '@/ui/layout/styleFragments';

/** Below the list, of which it covers nothing. */
export const PayBar = (button: ButtonProps) => (
  <PaymentButtonContainer>
    <Button testID="make-a-multiple-payment" {...button} />
  </PaymentButtonContainer>
);

const PaymentButtonContainer = styled(Box).attrs({ colorMode: 'light', pv: 's', ph: 'm' })`
  ${ShadowStyle}
`;
