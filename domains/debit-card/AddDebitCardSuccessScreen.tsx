import { useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { TrackingContext } from '@/shared/domain/tracking';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { authActiveRouterSelector } from '@/state/auth/selectors';
import { ActiveRouter } from '@/state/auth/types';
import { customerOutstandingTasksSelector } from '@/state/customer/selectors';
import { OUTSTANDING_TASK } from '@/state/customer/types';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { payNowModalOpenedSelector } from '@/state/spend/payNow/selectors';
import { useStopGlobalLoader } from '@/state/useStopGlobalLoader';
import { Button } from '@/ui/controls/Button';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { successMessages as messages } from './messages';
import { OutcomePage } from './OutcomePage';
import { useEnterApp } from './useEnterApp';
import { type FurtherTask, useWayOn } from './useWayOn';

const TASKS: FurtherTask[] = [OUTSTANDING_TASK.IdvRequired, OUTSTANDING_TASK.EmailVerificationRequired];

const FINISH = { title: messages.finish, trackingContext: TrackingContext.ADD_CARD_SUCCESS_FINISH };
const CONFIRMED = {
  title: messages.continue,
  trackingContext: TrackingContext.ADD_CARD_SUCCESS_CONFIRM_CARD_DETAILS,
};
const TO_TASK = {
  [OUTSTANDING_TASK.IdvRequired]: {
    title: messages.verifyId,
    trackingContext: TrackingContext.ADD_CARD_SUCCESS_VERIFY_ID,
  },
  [OUTSTANDING_TASK.EmailVerificationRequired]: {
    title: messages.verifyEmail,
    trackingContext: TrackingContext.ADD_CARD_SUCCESS_VERIFY_EMAIL,
  },
};

/** Tells on a screen of its own that a card is linked, and what comes next. */
export function AddDebitCardSuccessScreen() {
  const { customerHasLinkedCard = false } = useRouteParams<'AddDebitCardSuccessScreen'>();
  const isInApp = useSelector(authActiveRouterSelector) === ActiveRouter.APP;
  const isForPayment = useSelector(payNowModalOpenedSelector);
  const isOutstanding = useSelector(customerOutstandingTasksSelector);
  const isExpress = useLDFlag(BooleanFlag.VARBO_EXPRESS_ENABLED);
  const isSetUp = customerHasLinkedCard && isInApp;
  const task = isSetUp ? undefined : TASKS.find((each) => isOutstanding[each]);
  const goOn = useWayOn({ tasks: TASKS, isSetUp });
  const enterApp = useEnterApp();
  useStopGlobalLoader();

  const explanation = task ? messages.almostThere : messages.startShopping;
  const button = isForPayment ? CONFIRMED : FINISH;
  return (
    <OutcomePage
      buttons={
        <>
          <Button {...(task ? TO_TASK[task] : button)} onPress={goOn} testID="add-debit-success-finish-btn" />
          {task && !isExpress && (
            <Button
              variant="text"
              title={messages.skipForNow}
              onPress={() => enterApp()}
              overrideTextProps={{ color: 'slate' }}
              testID="add-debit-success-skip-btn"
              trackingContext={TrackingContext.ADD_CARD_SUCCESS_SKIP}
            />
          )}
        </>
      }
    >
      <Box expanded centered justifyContent="center">
        <Icon name="CheckMarkCircleOutline" size={76} color="green" colorMode="light" />
        <FormattedMessage
          {...(isForPayment ? messages.cardConfirmed : messages.titleAlt)}
          type="Title1"
          center
          mt="l"
          mb="m"
          role="heading"
        />
        <FormattedMessage {...(isForPayment ? messages.makeAPayment : explanation)} type="BodyBold" center />
      </Box>
    </OutcomePage>
  );
}
