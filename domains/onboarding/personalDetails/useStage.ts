import { useContext } from 'react';
import type { FormState } from 'react-hook-form';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { useWhen } from '@/ui/hooks/useWhen';
import { OnboardingContext } from '../OnboardingProvider';
import type { PersonalFields } from './personalDetailsSchema';

/**
 * Moves the progress bar on by one step each for the names, the birthday and the address. With the flag
 * `ONBOARDING_OPTIMISATION` the bar doesn't move on this screen.
 */
export function useStage({ touchedFields, errors, isValid }: FormState<PersonalFields>) {
  const { setCurrentStage } = useContext(OnboardingContext);
  const hasFixedStages = useLDFlag(BooleanFlag.ONBOARDING_OPTIMISATION);
  const isClear = (...fields: ('firstName' | 'lastName' | 'dateOfBirth')[]) =>
    fields.every((field) => touchedFields[field] && !errors[field]);
  const steps = [isClear('firstName', 'lastName'), isClear('dateOfBirth'), isValid];
  const firstOpen = steps.indexOf(false);
  const stage = 2 + (firstOpen === -1 ? steps.length : firstOpen);

  useWhen(!hasFixedStages && stage, () => setCurrentStage(stage, RouteNames.PERSONAL_DETAILS));
}
