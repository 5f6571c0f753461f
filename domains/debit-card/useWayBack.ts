import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { navigate } from '@/shared/navigation/navigation';
import { useRouteParams } from '@/shared/navigation/routeParams';
import type { RootState } from '@/state/rootState';
import { originOf } from './originOf';

const TURNS_BACK = ['GO_BACK', 'POP'];

/** Who turns back from the form comes to where the card was missing, not to the account beneath it. */
export function useWayBack() {
  const navigation = useNavigation();
  const { getState } = useStore<RootState>();
  const { navigatedFrom } = useRouteParams<'AddDebitCard'>();

  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        const origin = originOf(getState(), navigatedFrom);
        if (origin && TURNS_BACK.includes(action.type)) navigate(...origin);
      }),
    [navigation, getState, navigatedFrom],
  );
}
