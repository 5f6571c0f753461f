import { zodResolver } from '@hookform/resolvers/zod';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useForm } from 'react-hook-form';
import { useDispatch } from 'react-redux';
import { BooleanFlag } from '@/app/services/flags/flagKeys';
import { ddInfo } from '@/app/services/logging';
import { startTimer } from '@/platform/performanceProfiler';
import { useLoading } from '@/shared/domain/useRequestState';
import { authenticateRequest, completeAuthDetails } from '@/state/auth/actions';
import { fetchFeatureFlags } from '@/state/flags/actions';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { globalLoaderRequest } from '@/state/globalLoader/actions';
import { useChallengeGate } from '../botChallenge/useChallengeGate';
import { useTrackingPermission } from '../useTrackingPermission';
import { signInSchema } from './signInSchema';

const RENDER_TIMEOUT = 45_000;

export function useSignIn() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const isChallengeRequired = useLDFlag(BooleanFlag.ARKOSE_LOGIN);
  const isBusy = useLoading(
    authenticateRequest.loadingKey,
    completeAuthDetails.loadingKey,
    fetchFeatureFlags.loadingKey,
  );
  const { control, handleSubmit, formState } = useForm({
    resolver: zodResolver(signInSchema),
    defaultValues: { email: '', password: '' },
  });
  const changedFields = Object.keys(formState.dirtyFields).length;

  const send = (uiToken: string) =>
    handleSubmit((credentials) => {
      startTimer({ source: 'SignIn', renderTimeoutMillis: RENDER_TIMEOUT });
      ddInfo('Sign-in is requested', { isChallengeRequired });
      dispatch(authenticateRequest.start({ ...credentials, skipOtpSend: false, uiToken }));
    })();
  const gate = useChallengeGate({ isRequired: isChallengeRequired, submit: send });

  const requestChallenge = useEffectEvent((isInFront: boolean) => {
    if (isInFront || !gate.challengeRequested) gate.requestChallenge();
  });
  useEffect(() => {
    if (changedFields > 0) requestChallenge(isFocused);
  }, [changedFields, isFocused]);

  useTrackingPermission();
  useEffect(() => {
    dispatch(globalLoaderRequest(isBusy));
  }, [dispatch, isBusy]);

  return {
    control,
    errors: formState.errors,
    isBusy,
    isChanged: changedFields > 0,
    submit: () => handleSubmit(gate.enter)(),
    gate,
  };
}
