import { useDispatch, useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { TrackingContext, TrackingDomain, TrackingScreenName } from '@/shared/domain/tracking';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { setActiveRouter } from '@/state/auth/actions';
import { authActiveRouterSelector } from '@/state/auth/selectors';
import { ActiveRouter } from '@/state/auth/types';
import { OUTSTANDING_TASK } from '@/state/customer/types';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { Button } from '@/ui/controls/Button';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { openAllDone } from '../allDone/openAllDone';
import { messages } from './messages';
import { TaskItem } from './TaskItem';
import { useTasksLeft } from './useTasksLeft';

/** What customers have to do before they can use Varbo. Without the express flag, they can skip it for now. */
export function OutstandingTasksScreen() {
  const dispatch = useDispatch();
  const isExpress = useLDFlag(BooleanFlag.VARBO_EXPRESS_ENABLED);
  const isInApp = useSelector(authActiveRouterSelector) === ActiveRouter.APP;

  const enterApp = () => dispatch(setActiveRouter(ActiveRouter.APP));
  const { tasks } = useTasksLeft(isExpress ? enterApp : openAllDone);

  return (
    <ScreenBox colorMode="light" expanded insetBottomEnabled>
      <ScrollableBox expanded p="m">
        {!isInApp && <FormattedMessage {...messages.title} type="Title1" mb="m" role="heading" />}
        <FormattedMessage {...messages.description} color="darkGrey" mb="l" />
        {tasks ? (
          TASKS.map(({ task, ...item }) => (
            <TaskItem key={task} {...item} completed={!tasks.includes(task)} />
          ))
        ) : (
          <Box centered>
            <LoadingIndicator />
          </Box>
        )}
      </ScrollableBox>
      {!isExpress && (
        <Box m="m">
          <Button
            variant="secondary"
            title={messages.skipForNow}
            onPress={isInApp ? () => navigate(...destinations.shop) : enterApp}
            testID="outstanding-skip-btn"
            trackingProperties={SKIPPED}
          />
        </Box>
      )}
    </ScreenBox>
  );
}

const TASKS = [
  {
    task: OUTSTANDING_TASK.EmailVerificationRequired,
    requiredTitle: messages.emailRequired,
    completedTitle: messages.emailCompleted,
    route: RouteNames.SEND_EMAIL_VERIFICATION,
    testID: 'outstanding-card-email',
  },
  {
    task: OUTSTANDING_TASK.DebitCardRequired,
    requiredTitle: messages.debitCardRequired,
    completedTitle: messages.debitCardCompleted,
    route: RouteNames.DEBIT_CARD_EDUCATION,
    testID: 'outstanding-card-debit-card',
  },
  {
    task: OUTSTANDING_TASK.IdvRequired,
    requiredTitle: messages.idvRequired,
    completedTitle: messages.idvCompleted,
    route: RouteNames.ONFIDO,
    testID: 'outstanding-card-idv',
  },
];

const SKIPPED = {
  event_name: TrackingContext.OUTSTANDING_TASKS_SKIP,
  domain: TrackingDomain.NEW_CUSTOMER,
  screen_name: TrackingScreenName.OUTSTANDING_TASKS,
};
