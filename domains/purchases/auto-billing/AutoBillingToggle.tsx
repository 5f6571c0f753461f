import { useIntl } from 'react-intl';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { Transaction } from '@/shared/domain/customerRecords';
import { getTransactionState, type TransactionState } from '@/shared/domain/transactionState';
import { useLoading } from '@/shared/store/useRequestState';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { fetchTransactionDetails, toggleAutoBilling } from '@/state/spend/purchaseDetails/actions';
import { Toggle } from '@/ui/controls/Toggle';
import { TouchableIcon } from '@/ui/controls/TouchableIcon';
import { Box } from '@/ui/layout/Box';
import { useModal } from '@/ui/overlays/ModalProvider';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { AutoBillingInfoModalV1 } from './AutoBillingInfoModalV1';
import { AutoBillingInfoModalV2 } from './AutoBillingInfoModalV2';
import { infoV1Messages, toggleMessages as messages } from './messages';
import { ToggleAutoBillingModal } from './ToggleAutoBillingModal';
import { useAutoBillingTerms } from './useAutoBillingTerms';

/** Switches Auto Billing for one purchase: whether its payments are collected automatically. */
export function AutoBillingToggle({ transaction }: { transaction: Transaction }) {
  const { formatMessage } = useIntl();
  const { showModal, hideModal } = useModal();
  const isForAllPurchases = useLDFlag(BooleanFlag.AUTOBILLING_MASTER_TOGGLE);
  const isBusy = useLoading(fetchTransactionDetails.loadingKey, toggleAutoBilling.loadingKey);
  const state = getTransactionState(transaction);
  const { autoBillingDisabled } = state;
  const modal = { onClose: hideModal, onTermsNavigate: useAutoBillingTerms() };

  const explain = () => {
    const Explanation = isForAllPurchases ? AutoBillingInfoModalV2 : AutoBillingInfoModalV1;
    showModal(<Explanation {...modal} />);
  };
  const ask = () => {
    const { gpsTransactionId } = transaction;
    showModal(<ToggleAutoBillingModal {...modal} {...{ gpsTransactionId, autoBillingDisabled }} />);
  };

  return (
    <Box horizontal centered justifyContent="space-between" pv="xs">
      <Box horizontal centered flexShrink={1} mr="m">
        <FormattedMessage
          {...messages.autoBillingState}
          type="Caption"
          style={SHRINKS}
          testID={`auto-billing-toggle-${autoBillingDisabled ? 'disabled' : 'enabled'}`}
        />
        <TouchableIcon
          iconName="Info"
          colorMode="light"
          color="blue"
          width={19}
          height={17}
          ml="s"
          accessibilityLabel={formatMessage(infoV1Messages.howAutoBillingWorks)}
          onPress={explain}
          testID="auto-billing-tooltip"
        />
      </Box>
      <Toggle
        value={!autoBillingDisabled}
        onValueChange={ask}
        disabled={isBusy || isFixed(state)}
        toggleWidth={44}
        toggleHeight={24}
        accessibilityLabel={formatMessage(messages.autoBillingState)}
        testID="auto-billing-toggle"
      />
    </Box>
  );
}

const SHRINKS = { flexShrink: 1 };

/** Auto Billing can't be switched if a payment is due by tomorrow or was missed since yesterday, or if all is paid. */
function isFixed({ daysToNextInstallment, daysToLastMissedPayment, closedPayment }: TransactionState) {
  const isNextNear = daysToNextInstallment === 0 || daysToNextInstallment === 1;
  const isMissedNear = daysToLastMissedPayment === 0 || daysToLastMissedPayment === -1;
  return closedPayment || isNextNear || isMissedNear;
}
