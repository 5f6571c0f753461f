import { useNavigation } from '@react-navigation/native';
import { BooleanFlag } from '@/services/flags/flagKeys';
import {
  TrackingContext,
  TrackingDomain,
  TrackingEventType,
  TrackingScreenName,
} from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useCountry } from '@/state/app/useCountry';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { Button } from '@/ui/controls/Button';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { ListItem } from './ListItem';
import { limitIcons } from './limitIcons';
import { messages } from './messages';

/** Lists the steps to a complete account, of which the first is already done. */
export function GetStartedScreen() {
  const { navigate } = useNavigation();
  const { countryCode } = useCountry();
  const isIdentityAsked = useLDFlag(BooleanFlag.ONBOARDING_OPTIMISATION);

  return (
    <ScreenBox colorMode="light" expanded insetBottomEnabled>
      <ScrollableBox expanded p="m">
        <FormattedMessage {...messages.title} type="Title2" center role="heading" />
        <FormattedMessage {...messages.subtitle} color="darkGrey" center mv="m" />
        <Box role="list">
          <ListItem accented title={messages.accountCreated} />
          <ListItem
            iconName="DocumentMagnifyingGlass"
            title={messages.personalInfoTitle}
            desc={messages.personalInfoDesc}
          />
          <ListItem iconName="Email" title={messages.verifyEmail} desc={messages.verifyEmailDesc} />
          <ListItem
            iconName={limitIcons[countryCode]}
            title={messages.creditLimitTitle}
            desc={messages.creditLimitDesc}
          />
          <ListItem
            iconName="CreditCard"
            title={messages.paymentMethodTitle}
            desc={messages.paymentMethodDesc}
          />
          {isIdentityAsked && (
            <ListItem iconName="ID" title={messages.verifyIdentityTile} desc={messages.verifyIdentityDesc} />
          )}
        </Box>
      </ScrollableBox>
      <Box m="m">
        <Button
          title={messages.button}
          onPress={() => navigate(RouteNames.MOBILE_NUMBER)}
          testID="get-started-button"
          trackingProperties={CONTINUED}
        />
      </Box>
    </ScreenBox>
  );
}

const CONTINUED = {
  domain: TrackingDomain.NEW_CUSTOMER,
  event_name: TrackingContext.ONBOARDING_STEPS_CONTINUE,
  screen_name: TrackingScreenName.ONBOARDING_STEPS,
  event_type: TrackingEventType.BUTTON_TAP,
};
