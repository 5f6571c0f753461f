import { StackActions, useNavigation } from '@react-navigation/native';

/** Gives what closes this screen, also from beneath another one. `goBack` would close that. */
export function useCloseScreen() {
  const navigation = useNavigation();
  return () => navigation.dispatch({ ...StackActions.pop(), target: navigation.getState()?.key });
}
