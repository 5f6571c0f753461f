import { StackActions, useNavigation } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { returnToSignIn } from '@/shared/navigation/returnToSignIn';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRequestSelector } from '@/shared/store/useRequestState';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { beforeOnboarding, fetchOnboardingAgreements } from '@/state/signUp/actions';
import { signUpAgreementsSelector } from '@/state/signUp/selectors';
import { LoadingIndicator } from '@/ui/feedback/LoadingIndicator';
import { useWhen } from '@/ui/hooks/useWhen';
import { SetupFailure } from '../accountSetup/SetupFailure';
import { useNeeded } from '../useNeeded';
import { AgreementToSign } from './AgreementToSign';

/** A new customer signs their credit agreement. With that the account is complete. */
export function AgreementSignatureScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const signatures = useSelector(signUpAgreementsSelector);
  const completion = useRequestSelector(beforeOnboarding.loadingKey)?.status;
  const isOptimised = useLDFlag(BooleanFlag.ONBOARDING_OPTIMISATION);
  const [agreement] = signatures?.agreements ?? [];
  const isSigned = signatures !== undefined && !agreement;
  useNeeded(fetchOnboardingAgreements, !signatures);

  const complete = () => dispatch(beforeOnboarding.start());
  useWhen(isSigned, () => {
    if (!completion) complete();
  });

  // Replaces this screen, so that nothing leads back to an agreement that is signed.
  useWhen(completion === 'SUCCESS', () =>
    navigation.dispatch(
      StackActions.replace(isOptimised ? RouteNames.WHATS_LEFT : RouteNames.WHATS_LEFT_OLD),
    ),
  );

  if (agreement) return <AgreementToSign agreement={agreement} customerName={signatures?.customerFullName} />;
  if (completion === 'ERROR') return <SetupFailure onRetry={complete} onLogIn={returnToSignIn} />;
  return <LoadingIndicator fullscreen colorMode="light" />;
}
