import { StackActions } from '@react-navigation/native';
import { navigationRef } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';

/**
 * The form has done its work: whoever comes to the account next finds its home. `navigate` can't do it, because only the
 * last of two calls in a row counts.
 */
export function closeForm() {
  const app = navigationRef.current?.getRootState()?.routes.find(({ name }) => name === RouteNames.TAB_STACK);
  const account = app?.state?.routes.find(({ name }) => name === RouteNames.ACCOUNT_STACK)?.state;
  if (account?.index) navigationRef.dispatch({ ...StackActions.popToTop(), target: account.key });
}
