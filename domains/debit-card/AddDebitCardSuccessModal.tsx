import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { trackInteractionWithMixpanel } from '@/services/analytics';
import {
  TrackingContext,
  TrackingDomain,
  TrackingEventType,
  TrackingScreenName,
} from '@/shared/domain/tracking';
import { useLoading } from '@/shared/store/useRequestState';
import { setDebitCardSuccessfullyAdded } from '@/state/card/actions';
import { cardSuccessfullyAddedSelector } from '@/state/card/selectors';
import { fetchCustomerDetails, fetchCustomerPlan, fetchCustomerSpend } from '@/state/customer/actions';
import { customerOutstandingTasksSelector } from '@/state/customer/selectors';
import { OUTSTANDING_TASK } from '@/state/customer/types';
import { payNowModalOpenedSelector } from '@/state/spend/payNow/selectors';
import { useStopGlobalLoader } from '@/state/useStopGlobalLoader';
import { Button } from '@/ui/controls/Button';
import { useWhen } from '@/ui/hooks/useWhen';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { type BottomSheetHandle, BottomSheetModal } from '@/ui/overlays/BottomSheetModal';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { addedMessages as messages } from './messages';
import { type FurtherTask, useWayOn } from './useWayOn';

const TASKS: FurtherTask[] = [OUTSTANDING_TASK.EmailVerificationRequired, OUTSTANDING_TASK.IdvRequired];

/** Tells on the form that the card is linked, and leads on from there. */
export function AddDebitCardSuccessModal() {
  const dispatch = useDispatch();
  const sheet = useRef<BottomSheetHandle>(null);
  const isFocused = useIsFocused();
  const isAdded = useSelector(cardSuccessfullyAddedSelector);
  const isForPayment = useSelector(payNowModalOpenedSelector);
  const isOutstanding = useSelector(customerOutstandingTasksSelector);
  // When a card has been linked, the open tasks are fetched again. The button waits for them.
  const isAsking = useLoading(
    fetchCustomerSpend.loadingKey,
    fetchCustomerPlan.loadingKey,
    fetchCustomerDetails.loadingKey,
  );
  const goOn = useWayOn({ tasks: TASKS });
  useStopGlobalLoader();

  useWhen(isAdded && isFocused, () => {
    sheet.current?.present();
    trackInteractionWithMixpanel(undefined, SHOWN);
  });

  const finish = () => {
    sheet.current?.dismiss();
    goOn();
  };

  const task = TASKS.find((each) => isOutstanding[each]);
  const doneContext = isForPayment
    ? TrackingContext.ADD_CARD_SUCCESS_CONFIRM_CARD_DETAILS
    : TrackingContext.ADD_CARD_SUCCESS_FINISH;
  return (
    <BottomSheetModal ref={sheet} onDismiss={() => dispatch(setDebitCardSuccessfullyAdded(false))}>
      <Box centered ph="m" pt="l">
        <Icon name="CheckMarkCircle" size={64} color="forestGreen" />
        <FormattedMessage
          {...(isForPayment ? messages.cardConfirmed : messages.titleAlt)}
          type="Title1"
          center
          mt="m"
          mb="s"
          role="heading"
        />
        <FormattedMessage
          {...(isForPayment ? messages.makeAPayment : messages.startShopping)}
          type="BodyBold"
          color="darkGrey"
          center
        />
      </Box>
      <Button
        title={messages.finish}
        onPress={finish}
        disabled={isAsking}
        activity={isAsking}
        m="m"
        mt="l"
        testID="add-debit-success-finish-btn"
        trackingContext={task ? CONTEXTS[task] : doneContext}
      />
    </BottomSheetModal>
  );
}

const CONTEXTS = {
  [OUTSTANDING_TASK.EmailVerificationRequired]: TrackingContext.ADD_CARD_SUCCESS_VERIFY_EMAIL,
  [OUTSTANDING_TASK.IdvRequired]: TrackingContext.ADD_CARD_SUCCESS_VERIFY_ID,
};

const SHOWN = {
  eventName: TrackingScreenName.ADD_CARD_SUCCESS,
  params: {
    event_type: TrackingEventType.SCREEN_VIEW,
    screen_name: TrackingScreenName.ADD_CARD_SUCCESS,
    domain: TrackingDomain.NEW_CUSTOMER,
  },
};
