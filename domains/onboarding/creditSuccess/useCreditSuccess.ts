import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { CountryCode } from '@/shared/domain/country';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useLoading, useRequestSelector } from '@/shared/store/useRequestState';
import { useCountry } from '@/state/app/useCountry';
import { fetchCustomerPlan, fetchCustomerSpend } from '@/state/customer/actions';
import { customerPlanSelector, customerSpendSelector } from '@/state/customer/selectors';
import { fetchFeatureFlags } from '@/state/flags/actions';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { beforeOnboarding, fetchOnboardingAgreements } from '@/state/signUp/actions';
import { signUpAgreementsSelector, signUpProductSelector } from '@/state/signUp/selectors';
import { fetchAgreement } from '@/state/spend/agreements/actions';
import { SEGMENTATION } from '../products/segmentation';
import { useNeeded } from '../useNeeded';

/** What a new customer may spend, and which screen follows: an agreement that still has to be signed comes first. */
export function useCreditSuccess() {
  const { navigate } = useNavigation();
  const { countryCode } = useCountry();
  const isDialOn = useLDFlag(BooleanFlag.ONBOARDING_LIMIT_DIAL);
  const isOptimised = useLDFlag(BooleanFlag.ONBOARDING_OPTIMISATION);
  const isExpressOn = useLDFlag(BooleanFlag.VARBO_EXPRESS_ENABLED);
  const areFlagsComing = useLoading(fetchFeatureFlags.loadingKey);
  const areAgreementsComing = useLoading(fetchOnboardingAgreements.loadingKey, fetchAgreement.loadingKey);
  const isComplete = useRequestSelector(beforeOnboarding.loadingKey)?.status === 'SUCCESS';
  const spend = useSelector(customerSpendSelector);
  const plan = useSelector(customerPlanSelector);
  const signatures = useSelector(signUpAgreementsSelector);
  const productLine = useSelector(signUpProductSelector)?.productLineCode;
  const [agreement] = signatures?.agreements ?? [];

  const isPlanMissing = countryCode === CountryCode.US && !isDialOn && !plan;
  useNeeded(fetchCustomerSpend, !spend);
  useNeeded(fetchCustomerPlan, isPlanMissing);
  useNeeded(fetchOnboardingAgreements, !isComplete && !signatures);

  const goOn = () => {
    if (!isComplete) {
      navigate(RouteNames.AGREEMENT_SIGNATURE, {
        ...SEGMENTATION,
        tracking_product_line: productLine,
        RCA_Version: agreement?.agreementVersion,
      });
    } else if (isExpressOn) {
      navigate(isOptimised ? RouteNames.WHATS_LEFT : RouteNames.WHATS_LEFT_OLD);
    } else {
      navigate(RouteNames.HOW_TO_SHOP);
    }
  };

  return {
    spend,
    upfrontFraction: plan?.firstInstalmentFraction,
    isLoading: !spend || isPlanMissing || (isDialOn === undefined && areFlagsComing),
    isDialOn,
    hasToSign: agreement !== undefined,
    canGoOn: isComplete || (signatures !== undefined && !areAgreementsComing),
    goOn,
  };
}
