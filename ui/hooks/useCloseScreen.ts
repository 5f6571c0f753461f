import { StackActions, useNavigation } from '@react-navigation/native';

/** Returns a function that closes the calling screen, even if another one covers it. `goBack` would close the other. */
export function useCloseScreen() {
  const navigation = useNavigation();
  return () => navigation.dispatch({ ...StackActions.pop(), target: navigation.getState()?.key });
}
