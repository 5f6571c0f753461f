import { CommonActions, StackActions, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { RouteNames } from '@/shared/navigation/routeNames';
import type { RouteParams } from '@/shared/navigation/routeParams';
import { useRequestState } from '@/shared/store/useRequestState';
import { postOpenBankingCallback } from '@/state/openBanking/actions';
import { useWhen } from '@/ui/hooks/useWhen';

const WAY_TO_BANK: string[] = [
  RouteNames.OPEN_BANKING_CONNECT_ACCOUNT,
  RouteNames.OPEN_BANKING_SELECT_BANK,
  RouteNames.OPEN_BANKING_ACCOUNT_REQUEST_SUMMARY,
  RouteNames.OPEN_BANKING_ERROR,
];

/** Has the back end check the consent that comes from the bank. If that fails, the error screen replaces this one. */
export function useBankReturn({
  consent: consentToken,
  'user-uuid': userUuid,
  institution,
}: NonNullable<RouteParams['OpenBankingConnected']>) {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  const { loading, success, error } = useRequestState(postOpenBankingCallback.loadingKey);

  useEffect(() => {
    dispatch(postOpenBankingCallback.start({ consentToken, userUuid, institution }));
  }, [dispatch, consentToken, userUuid, institution]);

  useWhen(error, () => {
    // With this target the error screen replaces this screen, even if another screen is in front by now.
    const target = navigation.getState()?.key;
    navigation.dispatch({ ...StackActions.replace(RouteNames.OPEN_BANKING_ERROR), target });
  });

  useWhen(success, () => {
    // Removes the screens that led to the bank, so that going back leads to where the customer began.
    navigation.dispatch((state) => {
      const routes = state.routes.filter(({ name }) => !WAY_TO_BANK.includes(name));
      return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
    });
  });

  return { loading, success };
}
