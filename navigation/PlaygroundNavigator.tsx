import type { StackNavigationOptions } from '@react-navigation/stack';
import { PlaygroundCountryScreen } from '@/domains/playground/country/PlaygroundCountryScreen';
import { PlaygroundFastTravelScreen } from '@/domains/playground/fastTravel/PlaygroundFastTravelScreen';
import { PlaygroundFlagsScreen } from '@/domains/playground/flags/PlaygroundFlagsScreen';
import { PlaygroundScreen } from '@/domains/playground/home/PlaygroundScreen';
import { PlaygroundOtherScreen } from '@/domains/playground/other/PlaygroundOtherScreen';
import { PlaygroundClearSecureStoreScreen } from '@/domains/playground/secureStore/PlaygroundClearSecureStoreScreen';
import { PlaygroundWalletScreen } from '@/domains/playground/wallet/PlaygroundWalletScreen';
import { Config } from '@/shared/config/buildConfig';
import { RouteNames } from '@/shared/navigation/routeNames';
import { AddressNavigator } from './AddressNavigator';
import { DeactivateAccountNavigator } from './DeactivateAccountNavigator';
import { logoHeader } from './headers';
import { OnboardingNavigator } from './OnboardingNavigator';
import { Stack } from './Stack';
import { screensOf } from './screensOf';
import { TabNavigator } from './tabs/TabNavigator';

const headerless: StackNavigationOptions = { headerShown: false };

/** Going back from a tab leads to the playground, not to another tab. */
const TabsAbove = () => <TabNavigator backBehavior="none" />;

/** The developer screens of test builds, and the flows that they can open in any scene. */
export function PlaygroundNavigator() {
  if (!Config.IS_TEST_BUILD) return null;
  return (
    <Stack.Navigator screenOptions={{ header: logoHeader(), headerMode: 'screen' }}>
      {screensOf(RouteNames.PLAYGROUND, {
        [RouteNames.PLAYGROUND_HOME]: {
          component: PlaygroundScreen,
          options: { header: logoHeader({ mode: 'dark' }) },
        },
        [RouteNames.PLAYGROUND_COUNTRY]: { component: PlaygroundCountryScreen },
        [RouteNames.PLAYGROUND_WALLET]: { component: PlaygroundWalletScreen },
        [RouteNames.PLAYGROUND_OTHER]: { component: PlaygroundOtherScreen },
        [RouteNames.PLAYGROUND_CLEAR_SECURE_STORE]: { component: PlaygroundClearSecureStoreScreen },
        [RouteNames.PLAYGROUND_FAST_TRAVEL]: { component: PlaygroundFastTravelScreen },
        [RouteNames.PLAYGROUND_FLAGS]: { component: PlaygroundFlagsScreen },
        [RouteNames.ONBOARDING_STACK]: { component: OnboardingNavigator, options: headerless },
        [RouteNames.ADDRESS]: { component: AddressNavigator, options: headerless },
        [RouteNames.TAB_STACK]: { component: TabsAbove, options: headerless },
        [RouteNames.DEACTIVATE_ACCOUNT]: { component: DeactivateAccountNavigator, options: headerless },
      })}
    </Stack.Navigator>
  );
}
