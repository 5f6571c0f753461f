import { useCustomerSignatures } from '@/domains/enable-card/unlock/useCustomerSignatures';
import { CenteredFormattedMessage } from '@/ui/text/CenteredFormattedMessage';
import { BottomPanel } from '../BottomPanel';
import { VoucherFound } from '../voucher/VoucherFound';
import { FinishedShoppingButton } from './FinishedShoppingButton';
import { LoanAgreement } from './LoanAgreement';
import { unlockMessages as messages } from './messages';
import { RewardsSection } from './RewardsSection';
import { UnlockButton } from './UnlockButton';
import { useIsUnlockPossible } from './useIsUnlockPossible';

interface UnlockSectionProps {
  isVarboAnywhere: boolean;
  isInStore: boolean;
  /** The card is enabled. */
  unlockActive: boolean;
  onButtonPress: () => void;
  /** The card is being enabled, or may be already. */
  isLoading: boolean;
}

/** The button that enables the card, below the vouchers, rewards and loan agreement that go with it. */
export function UnlockSection({
  isVarboAnywhere,
  isInStore,
  unlockActive,
  onButtonPress,
  isLoading,
}: UnlockSectionProps) {
  const isPossible = useIsUnlockPossible({ isInStore });
  const { required, acceptedIfRequired } = useCustomerSignatures().USLoanAgreement;

  const above = (
    <>
      {!unlockActive && !isInStore && <VoucherFound isLoading={isLoading} />}
      <RewardsSection isVarboAnywhere={isVarboAnywhere} unlockActive={unlockActive} disabled={isLoading} />
      {!unlockActive && required && <LoanAgreement unlockButtonEnabled={isPossible} isLoading={isLoading} />}
      <CenteredFormattedMessage
        {...(unlockActive ? messages.isEnabled : messages.willEnable)}
        type="Caption"
        color="darkGrey"
        mh="m"
        mt="m"
        testID="card-enabled-desc-text"
      />
    </>
  );
  return (
    <BottomPanel above={above} testID="unlock-section-container">
      {unlockActive ? (
        <FinishedShoppingButton disabled={!isPossible} />
      ) : (
        <UnlockButton
          isInStore={isInStore}
          disabled={!isPossible || !acceptedIfRequired || isLoading}
          onPress={onButtonPress}
        />
      )}
    </BottomPanel>
  );
}
