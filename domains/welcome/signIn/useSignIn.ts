import { zodResolver } from '@hookform/resolvers/zod';
import { useForm } from 'react-hook-form';
import { useDispatch } from 'react-redux';
import { startTimer } from '@/platform/performanceProfiler';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { ddInfo } from '@/services/logging';
import { useLoading } from '@/shared/store/useRequestState';
import { authenticateRequest } from '@/state/auth/actions';
import { fetchFeatureFlags } from '@/state/flags/actions';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { useChallengeGate } from '../botChallenge/useChallengeGate';
import { useRequestIntoApp } from '../useRequestIntoApp';
import { useTrackingPermission } from '../useTrackingPermission';
import { signInSchema } from './signInSchema';

const RENDER_TIMEOUT = 45_000;

export function useSignIn() {
  const dispatch = useDispatch();
  const isChallengeRequired = useLDFlag(BooleanFlag.ARKOSE_LOGIN);
  const signIn = useRequestIntoApp(authenticateRequest.loadingKey);
  const areFlagsComing = useLoading(fetchFeatureFlags.loadingKey);
  const isBusy = signIn.isUnderWay || areFlagsComing;
  const { control, handleSubmit, formState } = useForm({
    resolver: zodResolver(signInSchema),
    defaultValues: { email: '', password: '' },
  });
  const isChanged = formState.isDirty;

  const send = (uiToken: string) =>
    handleSubmit((credentials) => {
      startTimer({ source: 'SignIn', renderTimeoutMillis: RENDER_TIMEOUT });
      ddInfo('Sign-in is requested', { isChallengeRequired });
      dispatch(authenticateRequest.start({ ...credentials, skipOtpSend: false, uiToken }));
    })();
  const gate = useChallengeGate({
    isRequired: isChallengeRequired,
    isBegun: isChanged,
    isBusy,
    submit: send,
  });

  useTrackingPermission();

  return {
    control,
    errors: formState.errors,
    isBusy,
    isChanged,
    submit: () => handleSubmit(gate.enter)(),
    gate,
  };
}
