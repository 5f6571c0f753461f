import type { StackNavigationOptions } from '@react-navigation/stack';
import { Config } from '@/app/config/buildConfig';
import { RouteNames } from '@/shared/navigation/routeNames';
import { AddressNavigator } from './AddressNavigator';
import { DeactivateAccountNavigator } from './DeactivateAccountNavigator';
import { logoHeader } from './headers';
import { OnboardingNavigator } from './OnboardingNavigator';
import { Stack } from './Stack';
import { screensOf } from './screensOf';
import { TabNavigator } from './tabs/TabNavigator';

const headerless: StackNavigationOptions = { headerShown: false };

/** The developer screens of test builds, with the flows that can be opened from there in any scene. */
export function PlaygroundNavigator() {
  if (!Config.IS_TEST_BUILD) return null;
  return (
    <Stack.Navigator screenOptions={{ header: logoHeader(), headerMode: 'screen' }}>
      {screensOf(RouteNames.PLAYGROUND, {
        [RouteNames.PLAYGROUND_HOME]: { options: { header: logoHeader({ mode: 'dark' }) } },
        [RouteNames.ONBOARDING_STACK]: { component: OnboardingNavigator, options: headerless },
        [RouteNames.ADDRESS]: { component: AddressNavigator, options: headerless },
        [RouteNames.TAB_STACK]: { component: TabNavigator, options: headerless },
        [RouteNames.DEACTIVATE_ACCOUNT]: { component: DeactivateAccountNavigator, options: headerless },
      })}
    </Stack.Navigator>
  );
}
