import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { navigate } from '@/shared/navigation/navigation';
import { useRouteParams } from '@/shared/navigation/routeParams';
import type { RootState } from '@/state/rootState';
import { originOf } from './originOf';

const TURNS_BACK = ['GO_BACK', 'POP'];

/** Going back from the form leads to where the card was asked for, not to the account, which lies beneath the form. */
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
