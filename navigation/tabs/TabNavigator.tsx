import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type ParamListBase, useNavigationState } from '@react-navigation/native';
import { type ReactNode, useDeferredValue } from 'react';
import { RouteNames } from '@/shared/navigation/routeNames';
import { AccountNavigator } from './AccountNavigator';
import { BottomTabBar } from './BottomTabBar';
import { HelpNavigator } from './HelpNavigator';
import { PurchasesNavigator } from './PurchasesNavigator';
import { ShopNavigator } from './ShopNavigator';

const Tab = createBottomTabNavigator<ParamListBase>();

interface TabContentProps {
  children: ReactNode;
}

/** The bar answers a tap at once. What is in the tab follows. */
const Following = ({ children }: TabContentProps) => useDeferredValue(true, false) && children;

/** The account opens afresh each time. It stays while another screen lies above the tabs. */
function WhileChosen({ children }: TabContentProps) {
  const isChosen = useNavigationState(
    ({ routes, index }) => routes[index]?.name === RouteNames.ACCOUNT_STACK,
  );
  return isChosen && <Following>{children}</Following>;
}

export const TabNavigator = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }} tabBar={(bar) => <BottomTabBar {...bar} />}>
    <Tab.Screen
      name={RouteNames.SHOP_STACK}
      component={ShopNavigator}
      options={{ tabBarButtonTestID: 'shop-tab-button' }}
    />
    <Tab.Screen
      name={RouteNames.PURCHASES_STACK}
      component={PurchasesNavigator}
      options={{ tabBarButtonTestID: 'purchases-tab-button' }}
      layout={({ children }) => <Following>{children}</Following>}
    />
    <Tab.Screen
      name={RouteNames.ACCOUNT_STACK}
      component={AccountNavigator}
      options={{ tabBarButtonTestID: 'account-tab-button' }}
      layout={({ children }) => <WhileChosen>{children}</WhileChosen>}
    />
    <Tab.Screen
      name={RouteNames.HELP_STACK}
      component={HelpNavigator}
      options={{ tabBarButtonTestID: 'help-tab-button' }}
      layout={({ children }) => <Following>{children}</Following>}
    />
  </Tab.Navigator>
);
