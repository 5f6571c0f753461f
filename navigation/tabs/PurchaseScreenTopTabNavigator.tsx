import {
  createMaterialTopTabNavigator,
  type MaterialTopTabNavigationOptions,
} from '@react-navigation/material-top-tabs';
import { type ParamListBase, useNavigationState } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useIntl } from 'react-intl';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { RouteNames } from '@/shared/navigation/routeNames';
import { colors } from '@/shared/theme/colors';
import {
  customerTransactionHistorySelector,
  openInstallmentsSelector,
} from '@/state/customer/purchaseSelectors';
import { reachable } from '@/ui/layout/reachable';
import { FONT_CIRCULAR_BOOK } from '@/ui/text/fonts';
import { screenLayout } from '../frame/screenLayout';
import { screens } from '../screens';
import { purchasesMessages as messages } from './messages';

const Tab = createMaterialTopTabNavigator<ParamListBase>();

/** Both pages lie side by side. Keeps taps, keyboard and screen reader off the one that is out of sight. */
function Page({ name, children }: { name: string; children: ReactNode }) {
  const isShown = useNavigationState(({ routes, index }) => routes[index]?.name === name);
  return (
    <View {...reachable(isShown)} style={FILL}>
      {children}
    </View>
  );
}

const FILL = { flex: 1 };

/** Two tabs: all purchases, and the instalments still to be paid. */
export function PurchaseScreenTopTabNavigator() {
  const { formatMessage } = useIntl();
  const { top } = useSafeAreaInsets();
  const { width } = useWindowDimensions();
  const isKnown = useSelector(customerTransactionHistorySelector) !== undefined;
  const amount = useSelector(openInstallmentsSelector).length;
  const upcoming = isKnown ? messages.upcoming : messages.upcomingUncounted;
  const bar = { ...LOOK, tabBarStyle: { ...BAR, paddingTop: top } };
  return (
    <Tab.Navigator
      // Otherwise both titles lie on a heap at the left until the bar has been measured.
      initialLayout={{ width }}
      screenLayout={(screen) => <Page name={screen.route.name}>{screenLayout(screen)}</Page>}
      screenOptions={bar}
    >
      <Tab.Screen
        name={RouteNames.ALL_PURCHASES}
        component={screens[RouteNames.ALL_PURCHASES]}
        options={{ title: formatMessage(messages.purchases), tabBarButtonTestID: 'all-purchases-tab' }}
      />
      <Tab.Screen
        name={RouteNames.UPCOMING_PURCHASES}
        component={screens[RouteNames.UPCOMING_PURCHASES]}
        options={{ title: formatMessage(upcoming, { amount }), tabBarButtonTestID: 'upcoming-tab' }}
      />
    </Tab.Navigator>
  );
}

const BAR = { backgroundColor: colors.white, boxShadow: 'none', elevation: 0 };

const LOOK: MaterialTopTabNavigationOptions = {
  lazy: true,
  tabBarActiveTintColor: colors.slate,
  tabBarInactiveTintColor: colors.slate,
  tabBarAllowFontScaling: false,
  tabBarLabelStyle: { fontFamily: FONT_CIRCULAR_BOOK, fontSize: 16, textTransform: 'capitalize' },
  // In the middle below the chosen tab, and half as wide.
  tabBarIndicatorStyle: {
    marginHorizontal: 'auto',
    width: '50%',
    height: 3,
    borderRadius: 2,
    backgroundColor: colors.black,
  },
};
