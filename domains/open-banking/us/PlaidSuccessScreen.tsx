import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { mixpanelTrack } from '@/services/analytics';
import { TrackingContext, TrackingEventType } from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRequestSelector } from '@/shared/store/useRequestState';
import { postOpenBankingToken } from '@/state/openBanking/actions';
import { Button } from '@/ui/controls/Button';
import { useWhen } from '@/ui/hooks/useWhen';
import { Box } from '@/ui/layout/Box';
import { PictureRoom } from '@/ui/layout/PictureRoom';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { LinkPicture } from './LinkPicture';
import { successMessages as messages } from './messages';

/** Confirms that the bank account is linked. The customer is told later whether the limit changes. */
export function PlaidSuccessScreen() {
  const navigation = useNavigation();
  const { formatMessage } = useIntl();
  const hasFailed = useRequestSelector(postOpenBankingToken.loadingKey)?.status === 'ERROR';

  // If the back end refuses the bank account after all, the customer starts again.
  useWhen(hasFailed, () => {
    const target = navigation.getState()?.key;
    navigation.dispatch({ ...StackActions.replace(RouteNames.PLAID_START), target });
  });

  useEffect(() => {
    mixpanelTrack(TrackingContext.OPEN_BANKING_LINK_SUCCESS, { event_type: TrackingEventType.SCREEN_VIEW });
  }, []);

  // The screen opens without an animation, but slides away when it is left.
  useEffect(() => navigation.setOptions({ animation: 'default' }), [navigation]);

  const goOn = () => {
    mixpanelTrack(TrackingContext.OPEN_BANKING_LINK_SUCCESS_CONTINUE, {
      event_type: TrackingEventType.BUTTON_TAP,
      button_text: formatMessage(messages.continueShopping),
      screen_name: TrackingContext.OPEN_BANKING_LINK_SUCCESS_CONTINUE,
    });
    navigation.navigate(RouteNames.TAB_STACK);
  };

  return (
    <ScreenBox colorMode="light" expanded insetTopEnabled insetBottomEnabled>
      <ScrollableBox bounces={false} flexGrow={1} ph="l" pv="m">
        <Box flexGrow={1} justifyContent="center">
          <PictureRoom aspectRatio={343 / 150}>
            <LinkPicture isLinked />
          </PictureRoom>
          <FormattedMessage {...messages.title} type="Title1" center mb="m" role="heading" />
          <FormattedMessage {...messages.body} color="darkGrey" center />
        </Box>
      </ScrollableBox>
      <Button title={messages.continueShopping} onPress={goOn} m="m" testID="plaid-success-continue-btn" />
    </ScreenBox>
  );
}
