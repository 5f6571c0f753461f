import { useNavigation } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { TrackingContext } from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useLoading } from '@/shared/store/useRequestState';
import { authenticateRequest } from '@/state/auth/actions';
import { customerSpendSelector } from '@/state/customer/selectors';
import { OUTSTANDING_TASK } from '@/state/customer/types';
import { Button } from '@/ui/controls/Button';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { Box } from '@/ui/layout/Box';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { ScrollableBox } from '@/ui/layout/ScrollableBox';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { openAllDone } from '../allDone/openAllDone';
import { ListItem } from '../getStarted/ListItem';
import { OnboardingContext } from '../OnboardingProvider';
import { useTasksLeft } from '../outstandingTasks/useTasksLeft';
import { messages } from './messages';
import { SpendItem } from './SpendItem';

/** In the order in which they are done. */
const STEPS = [
  {
    task: OUTSTANDING_TASK.EmailVerificationRequired,
    route: RouteNames.SEND_EMAIL_VERIFICATION,
    iconName: 'Mail',
    title: messages.verifyEmail,
    desc: messages.verifyEmailDesc,
  },
  {
    task: OUTSTANDING_TASK.DebitCardRequired,
    route: RouteNames.DEBIT_CARD_EDUCATION,
    iconName: 'CreditCard',
    title: messages.paymentMethodTitle,
    desc: messages.paymentMethodDesc,
  },
  {
    task: OUTSTANDING_TASK.IdvRequired,
    route: RouteNames.ONFIDO,
    iconName: 'ID',
    title: messages.verifyIdentityTile,
    desc: messages.verifyIdentityDesc,
  },
] as const;

const ALL_STAGES = 6;

/** Lists the steps to an account that can be used: those that are done, and those that are left. */
export function WhatsLeftScreen() {
  const { navigate } = useNavigation();
  const isSigningIn = useLoading(authenticateRequest.loadingKey);
  const spend = useSelector(customerSpendSelector);
  const { tasks } = useTasksLeft(openAllDone);
  useStage(tasks?.length);
  if (isSigningIn || !spend || !tasks) return <LoadingIndicator fullscreen colorMode="light" />;

  const next = STEPS.find(({ task }) => tasks.includes(task));
  return (
    <ScreenBox colorMode="light" expanded insetBottomEnabled>
      <ScrollableBox expanded p="m">
        <FormattedMessage {...messages.title} type="Title2" center role="heading" />
        <FormattedMessage {...messages.subtitle} color="darkGrey" center mv="m" />
        <Box role="list">
          <ListItem accented title={messages.accountCreated} />
          <ListItem accented title={messages.informationSubmitted} />
          <SpendItem spend={spend} title={messages.toSplitTile} />
          {STEPS.map(({ task, title, desc, iconName }) =>
            tasks.includes(task) ? (
              <ListItem key={task} iconName={iconName} title={title} desc={desc} />
            ) : (
              <ListItem key={task} accented title={title} />
            ),
          )}
        </Box>
      </ScrollableBox>
      <Box m="m">
        <Button
          title={messages.finishLastStepsButton}
          onPress={() => next && navigate(next.route)}
          testID="finish-last-steps-btn"
          trackingContext={TrackingContext.WHATS_LEFT_LAST_STEPS}
        />
      </Box>
    </ScreenBox>
  );
}

/** Moves the progress bar on by one stage for each task that is done. */
function useStage(taskCount?: number) {
  const { setCurrentStage } = useContext(OnboardingContext);
  const showStage = useEffectEvent((stage: number) => setCurrentStage(stage, RouteNames.WHATS_LEFT));
  useEffect(() => {
    if (taskCount !== undefined) showStage(ALL_STAGES - taskCount);
  }, [taskCount]);
}
