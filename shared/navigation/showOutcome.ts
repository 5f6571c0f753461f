import { CommonActions } from '@react-navigation/native';
import { navigate, navigationRef } from './navigation';
import { SIGN_IN_OVER_WELCOME } from './returnToSignIn';
import { RouteNames } from './routeNames';

export type Outcome = typeof RouteNames.ACCEPTED | typeof RouteNames.INELIGIBLE | typeof RouteNames.WAITLIST;

/** Shows how a sign-up has ended. Going back from there leads to the sign-in, never into the sign-up. */
export function showOutcome(outcome: Outcome) {
  navigate(outcome);
  const scene = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const onboarding = scene?.routes.find(({ name }) => name === RouteNames.ONBOARDING_STACK);
  if (!onboarding) return;
  const signIn = { name: onboarding.name, key: onboarding.key, state: SIGN_IN_OVER_WELCOME };
  const shown = { name: outcome, key: scene?.routes.at(-1)?.key };
  navigationRef.dispatch(CommonActions.reset({ index: 1, routes: [signIn, shown] }));
}
