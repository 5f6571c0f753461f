import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { setArkoseReset } from '@/state/signUp/actions';

/** Ends the challenge, and the wait for it, when the customer leaves the screen. */
export function useArkoseUnmount(reset: () => void, navigation: NavigationProp<ParamListBase>) {
  const dispatch = useDispatch();
  const leave = useEffectEvent(() => {
    dispatch(setArkoseReset());
    reset();
  });
  useEffect(() => navigation.addListener('blur', () => leave()), [navigation]);
}
