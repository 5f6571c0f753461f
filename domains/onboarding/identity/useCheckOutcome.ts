import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { OnfidoDocumentType } from '@/platform/identityCapture/documentType';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { useLoading } from '@/shared/store/useRequestState';
import { fetchCheckApplicant } from '@/state/idv/actions';
import { idvDocumentStatusSelector } from '@/state/idv/selectors';

/** How long the bar takes to fill, in milliseconds. If a workflow checks the document, the page closes after that. */
const LONGEST_CHECK = 20_000;
/** How long the bar takes to fill up once the outcome is known, in milliseconds. The page stays open for that time. */
const LAST_STRETCH = 500;

/** Leads on once the document's check has ended, or after a while where the provider's workflow does the check. */
export function useCheckOutcome() {
  const navigation = useNavigation();
  const { docType = OnfidoDocumentType.DRIVING_LICENCE } = useRouteParams<'OnfidoHoldingPage'>();
  const status = useSelector(idvDocumentStatusSelector);
  const isChecking = useLoading(fetchCheckApplicant.loadingKey);
  const duration = status ? LAST_STRETCH : LONGEST_CHECK;
  const isEnding = Boolean(status) || !isChecking;

  // Replaces this page, so that nobody can come back to it.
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
