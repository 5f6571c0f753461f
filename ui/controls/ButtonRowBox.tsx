import type { ComponentProps } from 'react';
import { Box } from '../layout/Box';
import { Button, type ButtonVariant } from './Button';

interface ButtonRowBoxProps extends ComponentProps<typeof Box> {
  buttonLeft: ComponentProps<typeof Button>;
  buttonRight: ComponentProps<typeof Button>;
  buttonLeftVariant?: ButtonVariant;
}

/** Two buttons side by side. The right one is wider, for the main action. */
export const ButtonRowBox = ({
  buttonLeft,
  buttonRight,
  buttonLeftVariant = 'secondary',
  ...row
}: ButtonRowBoxProps) => (
  <Box horizontal {...row}>
    <Button variant={buttonLeftVariant} mr="s" style={{ flex: 0.35 }} {...buttonLeft} />
    <Button style={{ flex: 0.65 }} {...buttonRight} />
  </Box>
);
