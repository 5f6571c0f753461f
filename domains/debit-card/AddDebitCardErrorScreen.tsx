import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { NumberedStyledPoint } from '@/domains/purchases/decline/bodyParts';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { TrackingContext } from '@/shared/domain/tracking';
import { destinations } from '@/shared/navigation/destinations';
import { currentScreen, goBack, navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { useCountry } from '@/state/app/useCountry';
import { authActiveRouterSelector } from '@/state/auth/selectors';
import { ActiveRouter } from '@/state/auth/types';
import { updateIntercomUser } from '@/state/customer/actions';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { payNowModalOpenedSelector } from '@/state/spend/payNow/selectors';
import { Button } from '@/ui/controls/Button';
import { PictureRoom } from '@/ui/layout/PictureRoom';
import { RemoteImage } from '@/ui/retailer/RemoteImage';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { errorMessages as messages } from './messages';
import { OutcomePage } from './OutcomePage';
import { useEnterApp } from './useEnterApp';

/** The error code for a kind of card that the back end doesn't accept. */
const WRONG_KIND = '306';

/** Tells that the card wasn't linked. After a second failure `AddDebitCardErrorModal` opens over the form instead. */
export function AddDebitCardErrorScreen() {
  const dispatch = useDispatch();
  const { errorCode } = useRouteParams<'AddDebitCardErrorScreen'>();
  const { getS3URL } = useCountry();
  const isForPayment = useSelector(payNowModalOpenedSelector);
  const isGuest = useSelector(authActiveRouterSelector) === ActiveRouter.GUEST;
  const isExpress = useLDFlag(BooleanFlag.VARBO_EXPRESS_ENABLED);
  const enterApp = useEnterApp();

  useEffect(() => {
    dispatch(updateIntercomUser.start({ debit_card_added: false }));
  }, [dispatch]);

  return (
    <OutcomePage
      buttons={
        <>
          <Button
            title={messages.tryAgain}
            onPress={returnToForm}
            testID="add-debit-error-try-again-btn"
            trackingContext={
              isForPayment
                ? TrackingContext.ADD_CARD_ERROR_CONFIRM_CARD_DETAILS
                : TrackingContext.ADD_CARD_ERROR_TRY_AGAIN
            }
          />
          {!(isExpress && isGuest) && (
            <Button
              variant="text"
              title={messages.skipForNow}
              onPress={() => enterApp(destinations.account)}
              overrideTextProps={{ color: 'slate' }}
              testID="add-debit-error-skip-btn"
              trackingContext={TrackingContext.ADD_CARD_ERROR_SKIP}
            />
          )}
        </>
      }
    >
      <FormattedMessage {...messages.title} type="LargeTitle" role="heading" />
      <PictureRoom aspectRatio={18 / 13}>
        <RemoteImage
          source={{ uri: getS3URL({ fileName: 'add_debit_card_error.png' }) }}
          style={StyleSheet.absoluteFill}
        />
      </PictureRoom>
      {errorCode === WRONG_KIND ? (
        <FormattedMessage {...messages.description306} />
      ) : (
        <>
          <FormattedMessage {...messages.description} mb="m" />
          <NumberedStyledPoint number={1} text={messages.descriptionOne} />
          <NumberedStyledPoint number={2} text={messages.descriptionTwo} />
          <NumberedStyledPoint number={3} text={messages.descriptionThree} />
        </>
      )}
    </OutcomePage>
  );
}

/** Goes back to the form, which lies beneath unless a notification has led elsewhere meanwhile. */
function returnToForm() {
  goBack();
  if (currentScreen()?.name !== RouteNames.ADD_DEBIT_CARD) navigate(...destinations.addDebitCard());
}
