import type { ReactElement } from 'react';
import { Button } from '@/shared/ui/controls/Button';
import { BottomPanel } from '../BottomPanel';
import { drawerMessages as messages } from './messages';

interface EnableCardButtonProps {
  onButtonPress: () => void;
  disabled: boolean;
  /** Above the button. */
  loanAgreement?: ReactElement | false;
}

/** Of the voucher drawer, which keeps the room below it. */
export const EnableCardButton = ({ onButtonPress, disabled, loanAgreement }: EnableCardButtonProps) => (
  <BottomPanel above={loanAgreement} insetBottomEnabled={false} testID="enable-card-section-container">
    <Button
      title={messages.enableCard}
      onPress={onButtonPress}
      disabled={disabled}
      mh="xl"
      testID="enable-card-button"
    />
  </BottomPanel>
);
