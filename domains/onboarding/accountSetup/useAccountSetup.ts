import { useDispatch, useSelector } from 'react-redux';
import { useLoading, useRequestSelector } from '@/shared/store/useRequestState';
import { fetchFeatureFlags } from '@/state/flags/actions';
import { beforeOnboarding, completeSignUp } from '@/state/signUp/actions';
import { signUpAgreementsSelector } from '@/state/signUp/selectors';

/** How far the account has come. What ended before the screen was there counts too. */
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
  // An application that was decided has led to a screen of its own.
  const hasFailed = !completion && application?.status === 'ERROR' && !application.additionalData?.isDecided;

  return {
    isReady: !isApplying && (isGranted || isComplete) && !areFlagsComing,
    hasFailed: hasFailed || canRetry,
    /** A token serves once, and so does an application. Only what comes after them can be tried again. */
    retry: canRetry ? () => dispatch(beforeOnboarding.start()) : undefined,
  };
}
