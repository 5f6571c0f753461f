import { CommonActions } from '@react-navigation/native';
import { navigate, navigationRef } from './navigation';
import { SIGN_IN_OVER_WELCOME } from './returnToSignIn';
import { RouteNames } from './routeNames';

export type Outcome = typeof RouteNames.ACCEPTED | typeof RouteNames.INELIGIBLE | typeof RouteNames.WAITLIST;

/** Shows how an application has ended. Nothing of it can be gone back to: beneath lies the sign-in. */
export function showOutcome(outcome: Outcome) {
  navigate(outcome);
  const scene = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const onboarding = scene?.routes.find(({ name }) => name === RouteNames.ONBOARDING_STACK);
  if (!onboarding?.state) return;
  navigationRef.dispatch({ ...CommonActions.reset(SIGN_IN_OVER_WELCOME), target: onboarding.state.key });
}
