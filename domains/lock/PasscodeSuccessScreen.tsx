import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { Button } from '@/ui/controls/Button';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { messages } from './messages';

export function PasscodeSuccessScreen() {
  const { navigate } = useNavigation();
  const { fromLogin } = useRouteParams<'PasscodeSuccess'>();

  useEffect(() => Keyboard.dismiss(), []);

  const finish = () =>
    navigate(
      RouteNames.TAB_STACK,
      fromLogin
        ? { screen: RouteNames.SHOP_STACK, params: { screen: RouteNames.DASHBOARD } }
        : { screen: RouteNames.ACCOUNT_STACK, params: { screen: RouteNames.PRIVACY_SETTINGS } },
    );

  return (
    <ScreenBox colorMode="light" expanded insetBottomEnabled>
      <Box expanded centered justifyContent="center">
        <Icon name="CheckMarkCircle" size={76} color="forestGreen" colorMode="dark" mb="l" />
        <FormattedMessage
          {...(fromLogin ? messages.created : messages.updated)}
          type="Title1"
          center
          mh="l"
          mb="m"
          role="heading"
        />
        <FormattedMessage {...messages.savedNewPasscode} center mh="l" mv="m" />
      </Box>
      <Box mv="m" mh="l">
        <Button title={messages.finish} onPress={finish} testID="pin-success-finish-btn" />
      </Box>
    </ScreenBox>
  );
}
