import type { ReactElement } from 'react';
import { Button } from '@/ui/controls/Button';
import { useIsSettled } from '@/ui/hooks/useIsSettled';
import { BottomPanel } from '../BottomPanel';
import { drawerMessages as messages } from './messages';

interface EnableCardButtonProps {
  onButtonPress: () => void;
  disabled: boolean;
  /** Above the button. */
  loanAgreement?: ReactElement | false;
}

/** The button of the voucher drawer. It leaves no room at the bottom of the phone, because the drawer does. */
export function EnableCardButton({ onButtonPress, disabled, loanAgreement }: EnableCardButtonProps) {
  const isSettled = useIsSettled('open', true);
  return (
    <BottomPanel above={loanAgreement} insetBottomEnabled={false} testID="enable-card-section-container">
      <Button
        title={messages.enableCard}
        onPress={onButtonPress}
        disabled={disabled}
        settling={!isSettled}
        mh="xl"
        testID="enable-card-button"
      />
    </BottomPanel>
  );
}
