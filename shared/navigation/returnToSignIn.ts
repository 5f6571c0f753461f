import { CommonActions } from '@react-navigation/native';
import { navigate, navigationRef } from './navigation';
import { RouteNames } from './routeNames';

export const SIGN_IN_OVER_WELCOME = {
  index: 1,
  routes: [{ name: RouteNames.WELCOME_TO_VARBO }, { name: RouteNames.SIGN_IN }],
};

/** Leaves a sign-up for the sign-in. Beneath that lies only the welcome: nothing leads back into the sign-up. */
export function returnToSignIn() {
  const scene = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (!scene?.routeNames.includes(RouteNames.ONBOARDING_STACK)) {
    navigate(RouteNames.SIGN_IN);
    return;
  }
  const onboarding = scene.routes.find(({ name }) => name === RouteNames.ONBOARDING_STACK);
  navigationRef.dispatch(
    CommonActions.reset({
      index: 0,
      routes: [{ name: RouteNames.ONBOARDING_STACK, key: onboarding?.key, state: SIGN_IN_OVER_WELCOME }],
    }),
  );
}
