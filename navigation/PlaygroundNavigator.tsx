import type { StackNavigationOptions } from '@react-navigation/stack';
import { Config } from '@/app/config/buildConfig';
import { RouteNames } from '@/shared/navigation/routeNames';
import { DeactivateAccountNavigator } from './DeactivateAccountNavigator';
import { logoHeader } from './headers';
import { AddressNavigator } from './laterStacks';
import { OnboardingNavigator } from './OnboardingNavigator';
import { Stack } from './Stack';
import { screens } from './screens';
import { TabNavigator } from './tabs/TabNavigator';

const PAGES = [
  RouteNames.PLAYGROUND_COUNTRY,
  RouteNames.PLAYGROUND_WALLET,
  RouteNames.PLAYGROUND_OTHER,
  RouteNames.PLAYGROUND_CLEAR_SECURE_STORE,
  RouteNames.PLAYGROUND_FAST_TRAVEL,
  RouteNames.PLAYGROUND_FLAGS,
] as const;

const headerless: StackNavigationOptions = { headerShown: false };

/** The developer screens of test builds, with the flows that can be opened from there in any scene. */
export function PlaygroundNavigator() {
  if (!Config.IS_TEST_BUILD) return null;
  return (
    <Stack.Navigator screenOptions={{ header: logoHeader(), headerMode: 'screen' }}>
      <Stack.Screen
        name={RouteNames.PLAYGROUND_HOME}
        component={screens[RouteNames.PLAYGROUND_HOME]}
        options={{ header: logoHeader({ mode: 'dark' }) }}
      />
      {PAGES.map((name) => (
        <Stack.Screen key={name} name={name} component={screens[name]} />
      ))}
      <Stack.Screen name={RouteNames.ONBOARDING_STACK} component={OnboardingNavigator} options={headerless} />
      <Stack.Screen name={RouteNames.ADDRESS} component={AddressNavigator} options={headerless} />
      <Stack.Screen name={RouteNames.TAB_STACK} component={TabNavigator} options={headerless} />
      <Stack.Screen
        name={RouteNames.DEACTIVATE_ACCOUNT}
        component={DeactivateAccountNavigator}
        options={headerless}
      />
    </Stack.Navigator>
  );
}
