import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { navigationRef } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { signUpCustomerIdSelector } from '@/state/signUp/selectors';

const BEFORE_APPLICATION: string[] = [RouteNames.WELCOME_TO_VARBO, RouteNames.SIGN_IN, RouteNames.SIGN_UP];

function isApplying(): boolean {
  const scene = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const onboarding = scene?.routes.find(({ name }) => name === RouteNames.ONBOARDING_STACK);
  return onboarding?.state?.routes.some(({ name }) => !BEFORE_APPLICATION.includes(name)) ?? false;
}

/** Counts the applications for credit that a sign-out has cut short: nobody can go on with them. */
export function useBrokenOff(): number {
  const isKnown = useSelector(signUpCustomerIdSelector) > 0;
  const [count, setCount] = useState(0);
  useEffect(() => {
    if (!isKnown && isApplying()) setCount((former) => former + 1);
  }, [isKnown]);
  return count;
}
