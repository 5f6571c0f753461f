import { StackActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { idvDocumentStatusSelector } from '@/state/idv/selectors';
import { useWhen } from '@/ui/hooks/useWhen';
import { useLeaveCheck } from './useLeaveCheck';

/**
 * Outside the US the success page opens before the check has ended. If the document is then refused, the error page
 * opens. If the check fails, the customer is led out of the identity check.
 */
export function useRefusal() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { docType } = useRouteParams<'OnfidoSuccessPage'>();
  const status = useSelector(idvDocumentStatusSelector);
  const leave = useLeaveCheck();

  useWhen(isFocused && status === 'error', leave);
  useWhen(isFocused && status === 'invalid', () =>
    navigation.dispatch(StackActions.replace(RouteNames.ONFIDO_ERROR, { docType })),
  );
}
