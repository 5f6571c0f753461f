import {
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import { RouteNames } from '@/shared/navigation/routeNames';
import { AccountNavigator } from './AccountNavigator';
import { HelpNavigator } from './HelpNavigator';
import { PurchasesNavigator } from './PurchasesNavigator';
import { ShopNavigator } from './ShopNavigator';
import { TabView } from './TabView';
import type { TabEvents } from './useTabPress';

type WayBack = Pick<TabRouterOptions, 'backBehavior'>;

type TabsProps = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  TabNavigationState<ParamListBase>,
  object,
  TabEvents,
  unknown
> &
  WayBack;

function Tabs(props: TabsProps) {
  const { state, descriptors, navigation, render } = useNavigationBuilder<
    TabNavigationState<ParamListBase>,
    object,
    TabActionHelpers<ParamListBase>,
    object,
    TabEvents
  >(TabRouter, props);
  return render(<TabView state={state} descriptors={descriptors} navigation={navigation} />);
}

const Tab = createNavigatorFactory(Tabs)();

export const TabNavigator = ({ backBehavior }: WayBack) => (
  <Tab.Navigator backBehavior={backBehavior}>
    <Tab.Screen name={RouteNames.SHOP_STACK} component={ShopNavigator} />
    <Tab.Screen name={RouteNames.PURCHASES_STACK} component={PurchasesNavigator} />
    <Tab.Screen name={RouteNames.ACCOUNT_STACK} component={AccountNavigator} />
    <Tab.Screen name={RouteNames.HELP_STACK} component={HelpNavigator} />
  </Tab.Navigator>
);
