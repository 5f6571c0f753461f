import { useNavigation } from '@react-navigation/native';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { UserSettingType } from '@/shared/domain/account';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { useUserSetting } from '@/state/settings/useUserSetting';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { splitNowMessages as messages } from './messages';

/** Says whether the customer has enabled auto billing for all new purchases, and where they can change that. */
export function AutoBillingNote() {
  const { navigate } = useNavigation();
  const isSetForAll = useLDFlag(BooleanFlag.AUTOBILLING_MASTER_TOGGLE);
  const setting = useUserSetting(UserSettingType.AUTO_BILLING_ENABLED);
  if (!isSetForAll || !setting?.modifiedDate) return null;

  const openSettings = () =>
    navigate(RouteNames.TAB_STACK, {
      screen: RouteNames.ACCOUNT_STACK,
      params: { screen: RouteNames.AUTO_BILLING_PREFERENCE, initial: false },
    });
  const isOn = setting.value === 'true';
  const settings = (
    <FormattedMessage
      {...messages.settings}
      type="Caption"
      color="brightBlue"
      textDecorationLine="underline"
      onPress={openSettings}
      testID="split-now-tab-autobilling-settings"
    />
  );
  return (
    <Box gap={4}>
      <Box horizontal centered gap={8}>
        <Icon name="Repeat" size={16} color="green" />
        <FormattedMessage
          {...(isOn ? messages.autoBillingIsEnabled : messages.autoBillingIsDisabled)}
          type="CaptionBold"
          testID={`split-now-tab-autobilling-${isOn ? 'enabled' : 'disabled'}`}
        />
      </Box>
      <FormattedMessage {...messages.wantToChangeThis} values={{ settings }} type="Caption" />
    </Box>
  );
}
