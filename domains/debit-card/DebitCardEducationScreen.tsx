import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { OnboardingPicture } from '@/domains/onboarding/OnboardingPicture';
import { useNeeded } from '@/domains/onboarding/useNeeded';
import { BooleanFlag } from '@/services/flags/flagKeys';
import {
  TrackingContext,
  TrackingDomain,
  TrackingScreenName,
  TrackingSubFeature,
} from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { fetchCustomerPlan } from '@/state/customer/actions';
import { customerFirstInstalmentFractionSelector, customerPlanSelector } from '@/state/customer/selectors';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { Button } from '@/ui/controls/Button';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { educationMessages as messages } from './messages';

/** Explains what a debit card is needed for. */
export function DebitCardEducationScreen() {
  const { navigate } = useNavigation();
  const isJourneyOn = useLDFlag(BooleanFlag.ONBOARDING_DEBIT_CARD_JOURNEY);
  const upfrontFraction = useSelector(customerFirstInstalmentFractionSelector);
  const isPlanKnown = useSelector(customerPlanSelector) !== undefined;
  const upfrontPercent = Math.round((upfrontFraction ?? 0) * 100);
  useNeeded(fetchCustomerPlan, !isPlanKnown);

  return (
    <ScreenBox colorMode="light" expanded insetBottomEnabled>
      <ScrollableBox expanded p="m" bounces={false}>
        <FormattedMessage {...messages.title} type="Title1" role="heading" />
        <FormattedMessage {...messages.description} color="darkGrey" mt="s" mb="l" />
        <FormattedMessage {...messages.payIn4} type="BodyBold" color="forestGreen" role="heading" />
        {upfrontFraction !== undefined && (
          <FormattedMessage
            {...messages.payIn4Description}
            values={{ upfrontPercent, splitPercent: 100 - upfrontPercent }}
            mt="xs"
          />
        )}
        <FormattedMessage {...messages.payIn1} type="BodyBold" color="forestGreen" mt="m" role="heading" />
        <FormattedMessage {...messages.payIn1Description} mt="xs" mb="l" />
        <OnboardingPicture name="CardWithoutLogo" />
      </ScrollableBox>
      <Box m="m">
        <Button
          title={messages.addDebitCard}
          onPress={() => navigate(isJourneyOn ? RouteNames.ADD_DEBIT_CARD : RouteNames.UPDATE_CARD)}
          testID="debit-card-education-continue-btn"
          trackingProperties={CONTINUED}
        />
      </Box>
    </ScreenBox>
  );
}

const CONTINUED = {
  event_name: TrackingContext.ADD_DEBIT_CARD_INTRO_CONTINUE,
  domain: TrackingDomain.NEW_CUSTOMER,
  screen_name: TrackingScreenName.ADD_DEBIT_CARD_INTRO,
  sub_feature: TrackingSubFeature.ADD_DEBIT_CARD,
};
