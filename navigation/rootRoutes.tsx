import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { Platform } from 'react-native';
import { PasscodeHeader } from '@/domains/lock/PasscodeHeader';
import { TrackingDomain, TrackingFeature, TrackingSubFeature } from '@/shared/domain/tracking';
import { type RouteName, RouteNames } from '@/shared/navigation/routeNames';
import type { RouteParams } from '@/shared/navigation/routeParams';
import { Box } from '@/ui/layout/Box';
import { suspendingComponent } from '@/ui/suspendingComponent';
import { ECJNavigator } from './ECJNavigator';
import { logoHeader, routeTitleHeader, titleHeader } from './headers';
import { messages } from './messages';
import { OnboardingNavigator } from './OnboardingNavigator';
import { OnfidoNavigator } from './OnfidoNavigator';
import { Scene } from './scene';
import { type ScreenName, screens } from './screens';
import { transitions } from './transitions';

// Loaded when they are first opened: a guest starts with none of these.
const TabNavigator = suspendingComponent(() => import('./tabs/TabNavigator'), 'TabNavigator');
const DeactivateAccountNavigator = suspendingComponent(
  () => import('./DeactivateAccountNavigator'),
  'DeactivateAccountNavigator',
);

interface RootRoute {
  name: RouteName;
  component: ComponentType<object>;
  options?: StackNavigationOptions;
  initialParams?: object;
}

const headerless: StackNavigationOptions = { headerShown: false };
const withLogo: StackNavigationOptions = { header: logoHeader({ logo: true }) };
const withoutLogo: StackNavigationOptions = { header: logoHeader() };
const staysOnSwipe: StackNavigationOptions = { gestureEnabled: false };

const route = <Name extends ScreenName>(
  name: Name,
  options: StackNavigationOptions = headerless,
  initialParams?: Partial<RouteParams[Name]>,
): RootRoute => ({ name, component: screens[name], options, initialParams });

/** Follows the link in a verification e-mail. It draws nothing: the screen beneath stays visible. */
const verifyEmail = route(RouteNames.VERIFY_EMAIL, {
  ...headerless,
  ...transitions.none,
  cardStyle: { backgroundColor: 'transparent' },
  detachPreviousScreen: false,
});

const purchase = { domain: TrackingDomain.SPEND, feature: TrackingFeature.PURCHASE };

const appRoutes: RootRoute[] = [
  { name: RouteNames.TAB_STACK, component: TabNavigator, options: headerless },
  route(RouteNames.ECJ_ENABLE_CARD, { ...headerless, ...transitions.fade }),
  { name: RouteNames.ECJ_STACK, component: ECJNavigator, options: headerless },
  route(RouteNames.FILTERED_RETAILERS, { ...headerless, ...transitions.fade }),
  route(RouteNames.CATEGORIES, { header: titleHeader({ title: messages.categories }) }),
  route(RouteNames.REFER_A_FRIEND),
  route(RouteNames.CREDIT_LIMIT, { header: routeTitleHeader({ title: messages.creditLimit }) }),
  route(RouteNames.ECJ_EDUCATION, withoutLogo),
  route(RouteNames.OPEN_BANKING_CONNECT_ACCOUNT, withLogo),
  route(
    RouteNames.OPEN_BANKING_CONNECTED,
    { ...staysOnSwipe, header: logoHeader({ logo: true, left: 'none' }) },
    { domain: TrackingDomain.NEW_CUSTOMER },
  ),
  route(RouteNames.OPEN_BANKING_SELECT_BANK, withLogo),
  route(RouteNames.OPEN_BANKING_CREDIT_INCREASED, withLogo),
  route(RouteNames.OPEN_BANKING_CREDIT_NOT_INCREASED, withLogo),
  route(RouteNames.OPEN_BANKING_ERROR, { header: logoHeader({ logo: true, left: 'none' }) }),
  route(RouteNames.OPEN_BANKING_ACCOUNT_REQUEST_SUMMARY, withLogo),
  route(RouteNames.RETAILER_INTERSTITIAL, { ...headerless, ...transitions.none }),
  // This screen and the one for the credit agreement draw their own header. `logo` makes it show the logo.
  route(RouteNames.AUTO_BILLING_TERMS, headerless, { logo: true }),
  route(RouteNames.LOAN_AGREEMENT_TERMS, withLogo),
  // No swipe back: the screen itself decides where a customer who turns back is led.
  route(RouteNames.RCA_AGREEMENT_TERMS, { ...headerless, ...staysOnSwipe }, { logo: true }),
  route(
    RouteNames.UNLOCKED_CONFIRMATION,
    { header: titleHeader({ title: messages.purchaseSettings }) },
    { ...purchase, sub_feature: TrackingSubFeature.WALLET_TOGGLE_SETTING },
  ),
  route(RouteNames.PUSH_PROVISIONING_SUCCESS, { ...headerless, ...transitions.none }, purchase),
  route(
    RouteNames.INSTORE_PAY_WELCOME,
    { ...headerless, ...transitions.modal },
    { ...purchase, sub_feature: TrackingSubFeature.PUSH_PROVISIONING_SPLASH },
  ),
  route(RouteNames.ADD_DEBIT_CARD_ERROR, { ...headerless, ...transitions.modal }),
  route(RouteNames.ADD_DEBIT_CARD_SUCCESS, { ...headerless, ...transitions.modal }),
  route(RouteNames.ALL_DONE, { ...headerless, ...transitions.modal, ...staysOnSwipe }),
  route(RouteNames.PLAID_START, {
    ...transitions.modal,
    header: logoHeader({ left: 'none', right: 'close', insetsDisabled: Platform.OS === 'ios' }),
  }),
  route(RouteNames.PLAID_SUCCESS, { ...headerless, ...transitions.modal, ...transitions.none }),
  route(RouteNames.DECLINE_NOTIFICATION, { ...headerless, ...transitions.modal }),
  { name: RouteNames.ONFIDO, component: OnfidoNavigator, options: withoutLogo },
  verifyEmail,
  route(RouteNames.FULL_SCREEN_VIDEO, { ...headerless, ...transitions.fromBottom }),
  route(RouteNames.RETAILER_RESULTS),
  // Not in `sharedRoutes`: a card payment can only be approved once the app is unlocked.
  route(RouteNames.VARBO_EXPRESS_PURCHASE_APPROVAL, {
    ...headerless,
    ...transitions.modal,
    ...staysOnSwipe,
  }),
];

const sharedRoutes: RootRoute[] = [
  route(RouteNames.VERIFY_DEVICE_OTP, withLogo),
  route(RouteNames.INELIGIBLE, {
    header: logoHeader({ logo: true, transparent: true }),
    headerTransparent: true,
  }),
  route(RouteNames.ACCEPTED, withLogo),
  route(RouteNames.WAITLIST, withLogo),
  route(RouteNames.FORGOT_PASSWORD, withLogo),
  route(RouteNames.PASSCODE_CREATE_MODAL, {
    ...transitions.fromBottom,
    header: () => (
      <Box colorMode="light" pt="xxxl">
        <PasscodeHeader />
      </Box>
    ),
  }),
  route(RouteNames.PASSCODE_SUCCESS, { ...headerless, ...transitions.modal }),
  {
    name: RouteNames.DEACTIVATE_ACCOUNT,
    component: DeactivateAccountNavigator,
    options: { ...headerless, ...transitions.modal, ...staysOnSwipe },
  },
];

/** Only test builds contain the playground: the variable is read while building. */
const playground: RootRoute[] =
  process.env.VARBO_TEST_BUILD === 'true'
    ? [
        {
          name: RouteNames.PLAYGROUND,
          component: suspendingComponent(() => import('./PlaygroundNavigator'), 'PlaygroundNavigator'),
          options: headerless,
        },
      ]
    : [];

type StackScene = typeof Scene.APP | typeof Scene.ONBOARDING | typeof Scene.AWAITING_REAUTH;

/** What can be opened in each scene. The first route is the one that the scene starts with. */
export const rootRoutes: Record<StackScene, RootRoute[]> = {
  [Scene.AWAITING_REAUTH]: [
    route(RouteNames.PASSCODE_ENTER, {
      ...headerless,
      ...transitions.fromBottom,
      ...staysOnSwipe,
      animationTypeForReplace: 'pop',
    }),
    ...sharedRoutes,
    ...playground,
  ],
  [Scene.ONBOARDING]: [
    { name: RouteNames.ONBOARDING_STACK, component: OnboardingNavigator, options: headerless },
    verifyEmail,
    ...sharedRoutes,
    ...playground,
  ],
  [Scene.APP]: [...appRoutes, ...sharedRoutes, ...playground],
};
