import { messages } from '@/domains/address/messages';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { routeTitleHeader } from './headers';
import { Stack } from './Stack';
import { screensOf } from './screensOf';

/** The screens for finding or typing an address. Both get the parameters that this navigator was opened with. */
export function AddressNavigator() {
  const initialParams = useRouteParams<'AddressStack'>();
  const headerShown = !initialParams.headerInsideScreen;
  const { searchTitle, manualTitle } = messages;
  return (
    <Stack.Navigator>
      {screensOf(RouteNames.ADDRESS, {
        [RouteNames.ADDRESS_SEARCH]: {
          initialParams,
          options: { headerShown, header: routeTitleHeader({ title: searchTitle }) },
        },
        [RouteNames.ADDRESS_MANUAL]: {
          initialParams,
          options: { headerShown, header: routeTitleHeader({ title: manualTitle }) },
        },
      })}
    </Stack.Navigator>
  );
}
