import { zodResolver } from '@hookform/resolvers/zod';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useForm } from 'react-hook-form';
import { createIntl } from 'react-intl';
import { useDispatch } from 'react-redux';
import { trackInteractionWithMixpanel } from '@/app/services/analytics';
import { BooleanFlag } from '@/app/services/flags/flagKeys';
import { ddInfo } from '@/app/services/logging';
import { useAppsFlyerEvent } from '@/domains/onboarding/useAppsFlyerEvent';
import {
  StatuspageComponentKey,
  StatuspageStatus,
  TrackingContext,
  TrackingEventType,
  useStatuspage,
} from '@/shared';
import { useLoading } from '@/shared/domain/useRequestState';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { registerEmail } from '@/state/signUp/actions';
import { useChallengeGate } from '../botChallenge/useChallengeGate';
import { errorMessageOf } from '../errorMessageOf';
import { useTrackingPermission } from '../useTrackingPermission';
import { messages } from './messages';
import { type SignUpFields, signUpSchema } from './signUpSchema';

export interface SignUpParams {
  /** Say in every event of the screen where the customer is. */
  screen_name?: string;
  domain?: string;
  feature?: string;
  sub_feature?: string;
  /** A friend's invitation. */
  inviteCode?: string;
}

export const CREATE_ACCOUNT = 'Create account';

/** Analytics reads errors in English, whatever the customer reads. */
const english = createIntl({ locale: 'en', defaultLocale: 'en' });

export function useSignUp({ inviteCode = null, ...where }: Omit<SignUpParams, 'inviteCode'> & { inviteCode?: string | null }) {
  return null;
}
