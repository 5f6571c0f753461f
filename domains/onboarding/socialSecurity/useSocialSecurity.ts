import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRequestState } from '@/shared/store/useRequestState';
import { sendSocialSecurityNumber } from '@/state/signUp/actions';
import { NATIONAL_ID } from '@/state/signUp/types';
import { useDisabledBackNavigation } from '@/ui/hooks/useDisabledBackNavigation';
import { useWhen } from '@/ui/hooks/useWhen';
import { resetVGSCollector, useResetVGSCollector } from '@/ui/vault/useResetVGSCollector';

const FIELDS = [NATIONAL_ID];

/** Registers an American applicant with the details given on the last screen and the number in the vault's field. */
export function useSocialSecurity() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { loading, success, error, additionalData } = useRequestState(sendSocialSecurityNumber.loadingKey);
  const hasError = additionalData?.isRefused === true;
  useResetVGSCollector(FIELDS);
  // The customer can't go back while the number is being sent: the answer starts the application for credit.
  useDisabledBackNavigation(navigation, loading);

  useWhen(success && isFocused, () => {
    resetVGSCollector(FIELDS);
    navigation.navigate(RouteNames.ACCOUNT_SETUP);
  });

  return {
    isLoading: loading,
    field: { name: NATIONAL_ID, required: true, hasError, isValid: success || (error && !hasError) },
    submit: () => {
      dispatch(sendSocialSecurityNumber.start());
    },
  };
}
