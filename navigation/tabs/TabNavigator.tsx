import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type ParamListBase, useIsFocused, useNavigationState } from '@react-navigation/native';
import { Activity, type ReactNode, useDeferredValue, useState } from 'react';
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

/**
 * The account opens afresh each time, and at once: it is drawn ahead, out of sight, whenever the app has nothing else to
 * do. It stays while another screen lies above the tabs.
 */
function AnewEachTime({ children }: TabContentProps) {
  const isChosen = useNavigationState(
    ({ routes, index }) => routes[index]?.name === RouteNames.ACCOUNT_STACK,
  );
  const [wasChosen, setWasChosen] = useState(isChosen);
  const [visit, setVisit] = useState(0);
  if (isChosen !== wasChosen) {
    setWasChosen(isChosen);
    if (wasChosen) setVisit(visit + 1);
  }
  return (
    <Activity key={visit} mode={isChosen ? 'visible' : 'hidden'}>
      {children}
    </Activity>
  );
}

/** The help opens at once too, and then stays. */
function DrawnAhead({ children }: TabContentProps) {
  const isChosen = useIsFocused();
  const [wasChosen, setWasChosen] = useState(isChosen);
  if (isChosen && !wasChosen) setWasChosen(true);
  return <Activity mode={wasChosen ? 'visible' : 'hidden'}>{children}</Activity>;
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
      options={{ tabBarButtonTestID: 'account-tab-button', lazy: false }}
      layout={({ children }) => <AnewEachTime>{children}</AnewEachTime>}
    />
    <Tab.Screen
      name={RouteNames.HELP_STACK}
      component={HelpNavigator}
      options={{ tabBarButtonTestID: 'help-tab-button', lazy: false }}
      layout={({ children }) => <DrawnAhead>{children}</DrawnAhead>}
    />
  </Tab.Navigator>
);
