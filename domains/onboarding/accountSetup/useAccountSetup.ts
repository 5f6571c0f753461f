import { useDispatch, useSelector } from 'react-redux';
import { useLoading, useRequestSelector } from '@/shared/store/useRequestState';
import { fetchFeatureFlags } from '@/state/flags/actions';
import { beforeOnboarding, completeSignUp } from '@/state/signUp/actions';
import { signUpAgreementsSelector } from '@/state/signUp/selectors';

/** How far the account has been set up. Requests that ended before the screen opened count too. */
export function useAccountSetup() {
  const dispatch = useDispatch();
  const application = useRequestSelector(completeSignUp.loadingKey);
  const completion = useRequestSelector(beforeOnboarding.loadingKey);
  const hasToSign = Boolean(useSelector(signUpAgreementsSelector)?.agreements.length);
  const areFlagsComing = useLoading(fetchFeatureFlags.loadingKey);

  const isApplying = application?.status === 'REQUEST';
  const isGranted = application?.status === 'SUCCESS' && hasToSign;
  const isComplete = completion?.status === 'SUCCESS';
  const canRetry = !isApplying && completion?.status === 'ERROR';
  // An application that ended without credit is no failure here: a screen that says so has already opened.
  const hasFailed = !completion && application?.status === 'ERROR' && !application.additionalData?.isDecided;

  return {
    isReady: !isApplying && (isGranted || isComplete) && !areFlagsComing,
    hasFailed: hasFailed || canRetry,
    /** Nobody may apply for credit twice: only the steps after the application can be tried again. */
    retry: canRetry ? () => dispatch(beforeOnboarding.start()) : undefined,
  };
}
