import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type ParamListBase, useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { RouteNames } from '@/shared/domain/routeNames';
import { AccountNavigator, PurchasesNavigator } from '../laterStacks';
import { BottomTabBar } from './BottomTabBar';
import { HelpNavigator } from './HelpNavigator';
import { ShopNavigator } from './ShopNavigator';

const Tab = createBottomTabNavigator<ParamListBase>();

const named = (name: string): BottomTabNavigationOptions => ({
  tabBarButtonTestID: `${name}-tab-button`,
  tabBarAccessibilityLabel: `${name}-tab`,
});

/** The tab opens afresh each time. */
const WhileFocused = ({ children }: { children: ReactNode }) => useIsFocused() && children;

export const TabNavigator = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }} tabBar={(bar) => <BottomTabBar {...bar} />}>
    <Tab.Screen name={RouteNames.SHOP_STACK} component={ShopNavigator} options={named('shop')} />
    <Tab.Screen
      name={RouteNames.PURCHASES_STACK}
      component={PurchasesNavigator}
      options={named('purchases')}
    />
    <Tab.Screen
      name={RouteNames.ACCOUNT_STACK}
      component={AccountNavigator}
      options={named('account')}
      layout={({ children }) => <WhileFocused>{children}</WhileFocused>}
    />
    <Tab.Screen name={RouteNames.HELP_STACK} component={HelpNavigator} options={named('help')} />
  </Tab.Navigator>
);
