import { UserSettingType } from '@/shared/domain/account';
import { PurchaseType } from '@/shared/domain/purchase';
import { useUserSetting } from '@/state/settings/useUserSetting';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { purchaseSettingsMessages as messages } from './messages';
import { PurchaseTypeSwitch } from './PurchaseTypeSwitch';
import { SettingsContainer } from './SettingsContainer';

interface PurchaseSettingsSwitchProps {
  /** Called with the value that the customer wants. The switch itself only follows the saved setting. */
  onSettingChange: (isBNPL: boolean) => void;
  disabled?: boolean;
}

const LABELS = { left: messages.pay1Button, right: messages.pay4Button };

export function PurchaseSettingsSwitch({ onSettingChange, disabled }: PurchaseSettingsSwitchProps) {
  const isBNPL = useUserSetting(UserSettingType.IN_STORE_PURCHASE_TYPE_DEFAULT)?.value === PurchaseType.BNPL;
  return (
    <SettingsContainer centered gap={16} mv="l" pv="m" testID="default-purchase-settings">
      <FormattedMessage {...messages.default} type="CaptionBold" allowFontScaling={false} />
      <PurchaseTypeSwitch
        value={isBNPL}
        onValueChange={onSettingChange}
        disabled={disabled}
        label={LABELS}
        testID={`purchase-default-toggle-${isBNPL ? 'payin4' : 'payin1'}`}
      />
    </SettingsContainer>
  );
}
