import { StackActions, useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useSelector } from 'react-redux';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { idvDocumentStatusSelector } from '@/state/idv/selectors';
import { useOpenTasks } from '../outstandingTasks/useOpenTasks';

/** Outside the US nobody waits for the check: it may refuse the document, or fail, while the customer reads on. */
export function useRefusal() {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const { docType } = useRouteParams<'OnfidoSuccessPage'>();
  const status = useSelector(idvDocumentStatusSelector);
  const openTasks = useOpenTasks();

  const leave = useEffectEvent((outcome: typeof status) => {
    if (outcome === 'error') openTasks();
    if (outcome === 'invalid')
      navigation.dispatch(StackActions.replace(RouteNames.ONFIDO_ERROR, { docType }));
  });
  useEffect(() => {
    if (isFocused) leave(status);
  }, [isFocused, status]);
}
