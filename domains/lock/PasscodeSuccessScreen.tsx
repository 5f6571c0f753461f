import {
  type NavigationProp,
  type ParamListBase,
  type RouteProp,
  useNavigation,
  useRoute,
} from '@react-navigation/native';
import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { RouteNames } from '@/shared/navigation/routeNames';
import { Button } from '@/shared/ui/controls/Button';
import { Icon } from '@/shared/ui/icons/Icon';
import { Box } from '@/shared/ui/layout/Box';
import { ScreenBox } from '@/shared/ui/layout/ScreenBox';
import { FormattedMessage } from '@/shared/ui/text/FormattedMessage';
import { messages } from './messages';

interface PasscodeSuccessParams {
  /** The passcode was asked for on the way into the app. */
  fromLogin: boolean;
}

export function PasscodeSuccessScreen() {
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  const { params } = useRoute<RouteProp<Record<typeof RouteNames.PASSCODE_SUCCESS, PasscodeSuccessParams>>>();

  useEffect(() => Keyboard.dismiss(), []);

  const [screen, nestedScreen] = params.fromLogin
    ? [RouteNames.SHOP_STACK, RouteNames.DASHBOARD]
    : [RouteNames.ACCOUNT_STACK, RouteNames.PRIVACY_SETTINGS];
  const finish = () => navigate(RouteNames.TAB_STACK, { screen, params: { screen: nestedScreen } });

  return (
    <ScreenBox colorMode="light" expanded insetBottomEnabled>
      <Box expanded centered justifyContent="center">
        <Icon name="CheckMarkCircle" size={76} color="forestGreen" colorMode="dark" mb="l" />
        <FormattedMessage {...messages.updated} type="Title1" center mh="l" mb="m" role="heading" />
        <FormattedMessage {...messages.savedNewPasscode} center mh="l" mv="m" />
      </Box>
      <Box mv="m" mh="l">
        <Button title={messages.finish} onPress={finish} testID="pin-success-finish-btn" />
      </Box>
    </ScreenBox>
  );
}
