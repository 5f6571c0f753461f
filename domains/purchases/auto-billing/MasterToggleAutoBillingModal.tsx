import { useDispatch } from 'react-redux';
import { UserSettingType } from '@/shared/domain/account';
import { useRequestState } from '@/shared/store/useRequestState';
import { updateUserSetting } from '@/state/settings/actions';
import { masterModalMessages } from './messages';
import { SwitchModal } from './SwitchModal';

interface MasterToggleAutoBillingModalProps {
  isAutoBillingEnabled: boolean;
  onClose: () => void;
  onTermsNavigate: () => void;
}

/** Switches Auto Billing for all purchases to come. */
export function MasterToggleAutoBillingModal({
  isAutoBillingEnabled,
  ...modal
}: MasterToggleAutoBillingModalProps) {
  const dispatch = useDispatch();
  const { loading, success, error } = useRequestState(updateUserSetting.loadingKey);
  const confirm = () =>
    dispatch(
      updateUserSetting.start({
        settingName: UserSettingType.AUTO_BILLING_ENABLED,
        value: String(!isAutoBillingEnabled),
        requiresPrompt: false,
      }),
    );
  return (
    <SwitchModal
      {...modal}
      isEnabled={isAutoBillingEnabled}
      messages={masterModalMessages}
      isLoading={loading}
      isDone={success}
      hasFailed={error}
      onConfirm={confirm}
      testID="auto-billing-master-modal"
      buttonTestID="master-toggle-button"
    />
  );
}
