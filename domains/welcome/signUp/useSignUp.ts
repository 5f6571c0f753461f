import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect } from 'react';
import { useForm, useWatch } from 'react-hook-form';
import { useDispatch } from 'react-redux';
import { useAppsFlyerEvent } from '@/domains/onboarding/useAppsFlyerEvent';
import { mixpanelTrack } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { ddInfo } from '@/services/logging';
import { TrackingContext, TrackingEventType } from '@/shared/domain/tracking';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { StatuspageComponentKey, StatuspageStatus } from '@/shared/statuspage/incidents';
import { useStatuspage } from '@/shared/statuspage/StatuspageProvider';
import { useLoading } from '@/shared/store/useRequestState';
import { useCountry } from '@/state/app/useCountry';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { registerEmail } from '@/state/signUp/actions';
import { useChallengeGate } from '../botChallenge/useChallengeGate';
import { useTrackingPermission } from '../useTrackingPermission';
import { type SignUpFields, signUpSchema } from './signUpSchema';
import { useErrorEvents } from './useErrorEvents';

export const CREATE_ACCOUNT = 'Create account';

export function useSignUp() {
  const { inviteCode, ...place } = useRouteParams<'Sign_up'>();
  const dispatch = useDispatch();
  const { countryCode } = useCountry();
  const isChallengeRequired = useLDFlag(BooleanFlag.ARKOSE_REGISTRATION);
  const isBusy = useLoading(registerEmail.loadingKey);
  const incident = useStatuspage()[StatuspageComponentKey.APP_ONBOARDING];
  const { control, handleSubmit, resetField, formState } = useForm<SignUpFields>({
    resolver: zodResolver(signUpSchema),
    defaultValues: { email: '', password: '', emailChecked: false, newsletter: false },
  });
  const { email, password, emailChecked, newsletter } = useWatch({ control });
  const isOut = Boolean(incident && incident.status >= StatuspageStatus.partial_outage);
  const isDisabled = !email || !password || !emailChecked || isOut;
  const isBegun = [email, password, emailChecked, newsletter].filter(Boolean).length > 1;

  // biome-ignore lint/correctness/useExhaustiveDependencies: in another country the box has another text to agree to.
  useEffect(() => resetField('emailChecked'), [countryCode, resetField]);

  const send = (uiToken: string) =>
    handleSubmit(({ email: emailId, password, newsletter }) => {
      ddInfo('Sign-up is requested', { isChallengeRequired });
      const consent = { termsAndConditions: true, newsletter };
      const credentials = { emailId, password, ...consent, inviteCode: inviteCode ?? null, uiToken };
      dispatch(registerEmail.start(credentials));
    })();
  const gate = useChallengeGate({ isRequired: isChallengeRequired, isBegun, isBusy, submit: send });

  const submit = () => {
    mixpanelTrack(TrackingContext.ACCOUNT_CREATION_CREATE_ACCOUNT, {
      ...place,
      event_type: TrackingEventType.BUTTON_TAP,
      button_text: CREATE_ACCOUNT,
      state: isDisabled ? 'inactive' : 'active',
    });
    handleSubmit(gate.enter)();
  };

  useErrorEvents(formState.errors, place);
  useAppsFlyerEvent('app_sign_up_page');
  useTrackingPermission();
  return { control, errors: formState.errors, isBusy, isDisabled, submit, gate };
}
