import { useIsFocused } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import { destinations } from '@/shared/navigation/destinations';
import { goBack, navigate } from '@/shared/navigation/navigation';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { useRequestSelector } from '@/shared/store/useRequestState';
import { authActiveRouterSelector } from '@/state/auth/selectors';
import { ActiveRouter } from '@/state/auth/types';
import { postVerifyToken } from '@/state/customer/actions';
import { customerDetailsSelector, customerHasOutstandingTasksSelector } from '@/state/customer/selectors';
import { beforeOnboarding } from '@/state/signUp/actions';
import { useWhen } from '@/ui/hooks/useWhen';
import { useOpenTasks } from '../outstandingTasks/useOpenTasks';
import { useOutstandingTasksRefresh } from '../useOutstandingTasksRefresh';

/** Follows the link in a verification e-mail. It draws nothing, and leads on to another screen at once. */
export function VerifyEmailScreen() {
  const { token } = useRouteParams<'VerifyEmailScreen'>();
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const isInApp = useSelector(authActiveRouterSelector) === ActiveRouter.APP;
  const isSignedUp = useRequestSelector(beforeOnboarding.loadingKey)?.status === 'SUCCESS';
  // Applicants aren't sent to the list of tasks. It leads on to the dashboard, and they may still have to sign their
  // agreement.
  const isCustomer = isInApp || isSignedUp;
  const details = useSelector(customerDetailsSelector);
  // If the link has just started the app, the details haven't loaded yet. A signed-in customer's token is sent anyway.
  const isToVerify = details ? details.emailVerificationRequired === true : isInApp;
  const hasTasks = useSelector(customerHasOutstandingTasksSelector);
  const openTasks = useOpenTasks();
  useOutstandingTasksRefresh();

  // The token isn't sent again once the address is known to be verified.
  useWhen(isFocused, () => {
    if (isToVerify) dispatch(postVerifyToken.start({ token }));
    if (isCustomer && (isToVerify || hasTasks)) openTasks();
    else if (isInApp) navigate(...destinations.dashboard());
    else goBack();
  });

  return null;
}
