import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { BooleanFlag } from '@/app/services/flags/flagKeys';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { authActiveRouterSelector } from '@/state/auth/selectors';
import { ActiveRouter } from '@/state/auth/types';
import { postVerifyToken } from '@/state/customer/actions';
import { customerHasOutstandingTasksSelector, customerIdSelector } from '@/state/customer/selectors';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { useOutstandingTasksRefresh } from '../useOutstandingTasksRefresh';

/** Follows the link in a verification e-mail. Nobody sees it: each way leads on to another screen at once. */
export function VerifyEmailScreen() {
  const { token } = useRouteParams<'VerifyEmailScreen'>();
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const customerId = useSelector(customerIdSelector);
  const hasTasks = useSelector(customerHasOutstandingTasksSelector) && customerId !== undefined;
  const isInApp = useSelector(authActiveRouterSelector) === ActiveRouter.APP;
  const isOptimised = useLDFlag(BooleanFlag.ONBOARDING_OPTIMISATION);
  useOutstandingTasksRefresh();

  useEffect(() => {
    if (!isFocused) return;
    if (hasTasks) dispatch(postVerifyToken.start({ token }));
    if (isInApp) {
      const tasks = isOptimised ? destinations.whatsLeft : destinations.outstandingTasks;
      navigate(...(hasTasks ? tasks : destinations.dashboard()));
    } else {
      const tasks = isOptimised ? RouteNames.WHATS_LEFT : RouteNames.OUTSTANDING_TASKS;
      navigate(RouteNames.ONBOARDING_STACK, { screen: hasTasks ? tasks : RouteNames.WELCOME_TO_VARBO });
    }
  }, [isFocused, hasTasks, token, isInApp, isOptimised, dispatch]);

  return null;
}
