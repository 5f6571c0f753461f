import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { OnboardingNavHeader } from '@/domains/onboarding/OnboardingNavHeader';
import { OnboardingProvider } from '@/domains/onboarding/OnboardingProvider';
import { TrackingDomain, TrackingFeature, TrackingSubFeature } from '@/shared/domain/tracking';
import { type RouteName, RouteNames } from '@/shared/navigation/routeNames';
import { Box } from '@/shared/ui/layout/Box';
import { AddressNavigator, OnfidoNavigator } from './laterStacks';
import { PlaceholderScreen } from './PlaceholderScreen';
import { Stack } from './Stack';
import { screens } from './screens';
import { transitions } from './transitions';

interface OnboardingRoute {
  name: RouteName;
  options?: StackNavigationOptions;
  initialParams?: object;
}

const staysOnSwipe: StackNavigationOptions = { gestureEnabled: false };
const addDebitCard = { sub_feature: TrackingSubFeature.ADD_DEBIT_CARD };

/** In the order of the journey. */
const routes: OnboardingRoute[] = [
  { name: RouteNames.WELCOME_TO_VARBO },
  {
    name: RouteNames.SIGN_UP,
    initialParams: {
      screen_name: 'account_creation',
      domain: TrackingDomain.NEW_CUSTOMER,
      feature: TrackingFeature.ONBOARDING,
      sub_feature: 'account_creation',
    },
  },
  { name: RouteNames.SIGN_IN },
  { name: RouteNames.GET_STARTED },
  { name: RouteNames.ACCOUNT_SETUP, options: staysOnSwipe },
  { name: RouteNames.HOW_TO_SHOP, options: staysOnSwipe },
  { name: RouteNames.MOBILE_NUMBER },
  { name: RouteNames.OTP },
  { name: RouteNames.PERSONAL_DETAILS },
  { name: RouteNames.SOCIAL_SECURITY },
  {
    name: RouteNames.ADDRESS,
    initialParams: {
      headerInsideScreen: true,
      domain: TrackingDomain.NEW_CUSTOMER,
      sub_feature: TrackingSubFeature.ADD_PERSONAL_DETAILS,
    },
  },
  { name: RouteNames.PRODUCT_ASSIGNMENT, options: staysOnSwipe },
  { name: RouteNames.AGREEMENT_SIGNATURE },
  { name: RouteNames.CREDIT_SUCCESS, options: staysOnSwipe },
  { name: RouteNames.WHATS_LEFT },
  { name: RouteNames.WHATS_LEFT_OLD },
  { name: RouteNames.OUTSTANDING_TASKS },
  { name: RouteNames.DEBIT_CARD_EDUCATION, initialParams: addDebitCard },
  { name: RouteNames.UPDATE_CARD },
  { name: RouteNames.ADD_DEBIT_CARD, initialParams: addDebitCard },
  {
    name: RouteNames.ADD_DEBIT_CARD_ERROR,
    options: { ...transitions.fromBottom, ...staysOnSwipe },
    initialParams: { domain: TrackingDomain.SPEND, feature: TrackingFeature.PAYMENT, ...addDebitCard },
  },
  { name: RouteNames.ADD_DEBIT_CARD_SUCCESS, options: { ...transitions.fromBottom, ...staysOnSwipe } },
  { name: RouteNames.ONFIDO },
  { name: RouteNames.SEND_EMAIL_VERIFICATION },
  { name: RouteNames.ALL_DONE, options: staysOnSwipe },
];

const components: Partial<Record<RouteName, ComponentType<object>>> = {
  ...screens,
  [RouteNames.ADDRESS]: AddressNavigator,
  [RouteNames.ONFIDO]: OnfidoNavigator,
};

/** From the welcome to the first look at the app. One header stands over all of it. */
export const OnboardingNavigator = () => (
  <OnboardingProvider>
    <Box colorMode="light">
      <OnboardingNavHeader />
    </Box>
    <Stack.Navigator screenOptions={{ headerShown: false, headerMode: 'float' }}>
      {routes.map((route) => (
        <Stack.Screen key={route.name} {...route} component={components[route.name] ?? PlaceholderScreen} />
      ))}
    </Stack.Navigator>
  </OnboardingProvider>
);
