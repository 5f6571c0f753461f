import { useNavigation } from '@react-navigation/native';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { Button } from '@/ui/controls/Button';
import { useDisabledBackNavigation } from '@/ui/hooks/useDisabledBackNavigation';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { OnboardingPicture } from '../OnboardingPicture';
import { IconText } from './IconText';
import { messages } from './messages';

/** The two ways to pay with the Varbo card. */
export function HowToShopScreen() {
  const navigation = useNavigation();
  const isOptimised = useLDFlag(BooleanFlag.ONBOARDING_OPTIMISATION);
  useDisabledBackNavigation(navigation);

  return (
    <ScreenBox colorMode="light" expanded insetBottomEnabled>
      <ScrollableBox flexGrow={1} centered justifyContent="center" p="m" bounces={false}>
        <OnboardingPicture name="Terminal" />
        <FormattedMessage {...messages.title} type="Title1" center mv="m" role="heading" />
        <IconText iconName="ShoppingBag" title={messages.inStore} />
        <FormattedMessage {...messages.inStoreDescription} color="darkGrey" center mb="m" />
        <IconText iconName="ShoppingCart" title={messages.online} />
        <FormattedMessage {...messages.onlineDescription} color="darkGrey" center />
      </ScrollableBox>
      <Box m="m">
        <Button
          title={messages.button}
          onPress={() => navigation.navigate(isOptimised ? RouteNames.WHATS_LEFT : RouteNames.WHATS_LEFT_OLD)}
          testID="how-to-varbo-continue"
        />
      </Box>
    </ScreenBox>
  );
}
