import { Platform } from 'react-native';
import { useSelector } from 'react-redux';
import styled from 'styled-components/native';
import { DeviceWalletSDK } from '@/platform/deviceWallet';
import { PayButton } from '@/platform/deviceWalletButtons';
import { type DevicePaymentStatus, PayButtonType, WalletService } from '@/platform/deviceWalletTypes';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { settingsDevicePaymentStatusSelector } from '@/state/settings/selectors';

interface WalletPaymentButtonProps {
  disabled: boolean;
  /** Can't pay yet, but looks as if it could, like a `Button` that is settling. */
  settling: boolean;
  onPay: () => void;
}

/** Pays with the phone's wallet or, if that can't pay yet, opens its set-up. Android phones don't have this button. */
export function WalletPaymentButton({ disabled, settling, onPay }: WalletPaymentButtonProps) {
  const isOffered = useLDFlag(BooleanFlag.SHOW_WALLET_PAY_IN_PAYMENTS_SCREEN);
  const type = readType(useSelector(settingsDevicePaymentStatusSelector));
  if (!isOffered || !type || Platform.OS === 'android') return null;
  const isSetUp = type === PayButtonType.SetUp;
  return (
    <StyledPayButton
      type={type}
      walletService={WalletService.Apple}
      height={44}
      disabled={disabled && !isSetUp}
      style={settling && !isSetUp && { pointerEvents: 'none' }}
      // A keyboard and a screen reader press it in spite of the style above.
      onPress={isSetUp ? DeviceWalletSDK.paymentService.setupPaymentCard : settling ? undefined : onPay}
      testID={`device-pay-btn-${type}`}
    />
  );
}

function readType(status: DevicePaymentStatus | null | undefined) {
  if (status?.canMakePayments) return PayButtonType.InStore;
  return status?.canSetupCards ? PayButtonType.SetUp : undefined;
}

const StyledPayButton = styled(PayButton)`
  width: 100%;
  border-radius: 20px;
  overflow: hidden;
`;
