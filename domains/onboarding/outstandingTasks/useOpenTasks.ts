import { useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { authActiveRouterSelector } from '@/state/auth/selectors';
import { ActiveRouter } from '@/state/auth/types';
import { useLDFlag } from '@/state/flags/useLDFlag';

/** Gives a function that leads back to the list of tasks. During the sign-up, the list is in another stack. */
export function useOpenTasks() {
  const isInApp = useSelector(authActiveRouterSelector) === ActiveRouter.APP;
  const isOptimised = useLDFlag(BooleanFlag.ONBOARDING_OPTIMISATION);

  return () => {
    if (isInApp) navigate(...(isOptimised ? destinations.whatsLeft : destinations.outstandingTasks));
    else {
      const screen = isOptimised ? RouteNames.WHATS_LEFT : RouteNames.OUTSTANDING_TASKS;
      navigate(RouteNames.ONBOARDING_STACK, { screen });
    }
  };
}
