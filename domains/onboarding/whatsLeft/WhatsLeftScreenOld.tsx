import { useNavigation } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { TrackingContext } from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useLoading } from '@/shared/store/useRequestState';
import { authenticateRequest, setActiveRouter } from '@/state/auth/actions';
import { ActiveRouter } from '@/state/auth/types';
import { fetchCustomerSpend } from '@/state/customer/actions';
import { customerSpendSelector } from '@/state/customer/selectors';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { Button } from '@/ui/controls/Button';
import { ButtonRowBox } from '@/ui/controls/ButtonRowBox';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { ListItem } from '../getStarted/ListItem';
import { useNeeded } from '../useNeeded';
import { oldMessages as messages } from './messages';
import { SpendItem } from './SpendItem';

/** Lists what a new customer has done, and what is left to do. */
export function WhatsLeftScreenOld() {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const isExpress = useLDFlag(BooleanFlag.VARBO_EXPRESS_ENABLED);
  const isSigningIn = useLoading(authenticateRequest.loadingKey);
  const spend = useSelector(customerSpendSelector);
  useNeeded(fetchCustomerSpend, !spend);
  if (isSigningIn || !spend) return <LoadingIndicator fullscreen colorMode="light" />;

  const finish = {
    title: messages.finishLastStepsButton,
    onPress: () => navigate(RouteNames.OUTSTANDING_TASKS),
    testID: 'finish-last-steps-btn',
    trackingContext: TrackingContext.WHATS_LEFT_LAST_STEPS,
  };
  const later = {
    title: messages.laterButton,
    onPress: () => dispatch(setActiveRouter(ActiveRouter.APP)),
    testID: 'later-btn',
    trackingContext: TrackingContext.WHATS_LEFT_LATER,
  };
  return (
    <ScreenBox colorMode="light" expanded insetBottomEnabled>
      <ScrollableBox expanded p="m">
        <FormattedMessage {...messages.title} type="Title2" center role="heading" />
        <FormattedMessage {...messages.subtitle} color="darkGrey" center mv="m" />
        <Box role="list">
          <ListItem accented title={messages.accountCreated} />
          <ListItem accented title={messages.informationSubmitted} />
          <SpendItem spend={spend} title={messages.toSplitTile} />
          <ListItem
            iconName="CreditCard"
            title={messages.paymentMethodTitle}
            desc={messages.paymentMethodDesc}
          />
          <ListItem iconName="ID" title={messages.verifyIdentityTile} desc={messages.verifyIdentityDesc} />
        </Box>
      </ScrollableBox>
      {isExpress ? (
        <Box m="m">
          <Button {...finish} />
        </Box>
      ) : (
        <ButtonRowBox m="m" buttonLeft={later} buttonRight={finish} />
      )}
    </ScreenBox>
  );
}
