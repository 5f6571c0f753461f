import type { StackNavigationOptions } from '@react-navigation/stack';
import { useState } from 'react';
import { OnboardingNavHeader } from '@/domains/onboarding/OnboardingNavHeader';
import { OnboardingProvider } from '@/domains/onboarding/OnboardingProvider';
import { TrackingDomain, TrackingSubFeature } from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { TRACKING_SCREEN_PROPS } from '@/shared/navigation/trackingScreenProps';
import { useIsSettled } from '@/ui/hooks/useIsSettled';
import { TapShield } from '@/ui/overlays/TapShield';
import { AddressNavigator } from './AddressNavigator';
import { OnfidoNavigator } from './OnfidoNavigator';
import { Stack } from './Stack';
import { screensOf } from './screensOf';
import { transitions } from './transitions';

const staysOnSwipe: StackNavigationOptions = { gestureEnabled: false };
const fromBottom: StackNavigationOptions = { ...transitions.fromBottom, ...staysOnSwipe };

/** The screens from the welcome to the end of an application. */
export function OnboardingNavigator() {
  const [leftStep, setLeftStep] = useState<string>();
  const isSettled = useIsSettled(leftStep);
  return (
    <OnboardingProvider>
      <Stack.Navigator
        screenOptions={{ header: (screen) => <OnboardingNavHeader {...screen} />, headerMode: 'screen' }}
        screenListeners={({ route }) => ({ blur: () => setLeftStep(route.key) })}
      >
        {screensOf(RouteNames.ONBOARDING_STACK, {
          [RouteNames.SIGN_UP]: {
            initialParams: TRACKING_SCREEN_PROPS[RouteNames.SIGN_UP],
          },
          [RouteNames.ACCOUNT_SETUP]: { options: staysOnSwipe },
          [RouteNames.HOW_TO_SHOP]: { options: staysOnSwipe },
          [RouteNames.ADDRESS]: {
            component: AddressNavigator,
            initialParams: {
              headerInsideScreen: true,
              domain: TrackingDomain.NEW_CUSTOMER,
              sub_feature: TrackingSubFeature.ADD_PERSONAL_DETAILS,
            },
          },
          [RouteNames.PRODUCT_ASSIGNMENT]: { options: staysOnSwipe },
          [RouteNames.CREDIT_SUCCESS]: { options: staysOnSwipe },
          [RouteNames.ADD_DEBIT_CARD_ERROR]: { options: fromBottom },
          [RouteNames.ADD_DEBIT_CARD_SUCCESS]: { options: fromBottom },
          [RouteNames.ONFIDO]: { component: OnfidoNavigator },
          [RouteNames.ALL_DONE]: { options: staysOnSwipe },
        })}
      </Stack.Navigator>
      {/* Keeps the second half of a double tap from pressing a button on the next step. */}
      {!isSettled && <TapShield />}
    </OnboardingProvider>
  );
}
