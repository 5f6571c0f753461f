import { useDispatch, useSelector } from 'react-redux';
import { autoBillingSignature } from '@/domains/enable-card/agreements/autoBillingSignature';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { useLoading, useRequestState } from '@/shared/store/useRequestState';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { fetchTransactionDetails, toggleAutoBilling } from '@/state/spend/purchaseDetails/actions';
import { currentTransactionIdSelector } from '@/state/spend/purchaseDetails/selectors';
import type { PurchaseId } from '@/state/spend/purchaseDetails/types';
import { purchaseModalMessages } from './messages';
import { SwitchModal } from './SwitchModal';

interface ToggleAutoBillingModalProps {
  gpsTransactionId: PurchaseId;
  autoBillingDisabled: boolean;
  onClose: () => void;
  onTermsNavigate: () => void;
}

/** Switches Auto Billing for one purchase, and stays open until the purchase has been fetched anew. */
export function ToggleAutoBillingModal({
  gpsTransactionId,
  autoBillingDisabled,
  ...modal
}: ToggleAutoBillingModalProps) {
  const dispatch = useDispatch();
  const isForAllPurchases = useLDFlag(BooleanFlag.AUTOBILLING_MASTER_TOGGLE);
  const isFetching = useLoading(fetchTransactionDetails.loadingKey);
  const { loading, success, error } = useRequestState(toggleAutoBilling.loadingKey);
  const isLeft = useSelector(currentTransactionIdSelector) !== gpsTransactionId;

  const confirm = () => {
    const signature = autoBillingDisabled ? autoBillingSignature(isForAllPurchases) : null;
    dispatch(toggleAutoBilling.start({ gpsTransactionId, skipAutoDeduct: !autoBillingDisabled, signature }));
  };
  return (
    <SwitchModal
      {...modal}
      isEnabled={!autoBillingDisabled}
      messages={purchaseModalMessages}
      isLoading={loading || isFetching}
      isDone={isLeft || (success && !isFetching)}
      hasFailed={error}
      onConfirm={confirm}
      testID="auto-billing-modal"
      buttonTestID="toggle-button"
    />
  );
}
