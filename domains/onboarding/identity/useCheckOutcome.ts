import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { OnfidoDocumentType } from '@/platform/identityCapture/documentType';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { useLoading } from '@/shared/store/useRequestState';
import { fetchCheckApplicant } from '@/state/idv/actions';
import { idvDocumentStatusSelector } from '@/state/idv/selectors';

/** The bar takes this long to fill, in milliseconds. A workflow's decision is not awaited any longer. */
const LONGEST_CHECK = 20_000;
/** The bar is seen to fill before the page gives way. */
const LAST_STRETCH = 500;

/** Leads on once the document's check has ended, or after a while where the provider's workflow does the check. */
export function useCheckOutcome() {
  const navigation = useNavigation();
  const { docType = OnfidoDocumentType.DRIVING_LICENCE } = useRouteParams<'OnfidoHoldingPage'>();
  const status = useSelector(idvDocumentStatusSelector);
  const isChecking = useLoading(fetchCheckApplicant.loadingKey);
  const duration = status ? LAST_STRETCH : LONGEST_CHECK;
  const isEnding = Boolean(status) || !isChecking;

  // The page gives way to what follows: nobody can come back to it.
  const goOn = useEffectEvent(() => {
    const next = {
      valid: StackActions.replace(RouteNames.ONFIDO_SUCCESS),
      invalid: StackActions.replace(RouteNames.ONFIDO_ERROR, { docType }),
      error: StackActions.replace(RouteNames.ONFIDO_ERROR),
    };
    navigation.dispatch(next[status ?? 'valid']);
  });
  useEffect(() => {
    if (!isEnding) return;
    const timer = setTimeout(() => goOn(), duration);
    return () => clearTimeout(timer);
  }, [isEnding, duration]);

  return { duration };
}
