import type { ComponentType } from 'react';
import { type RouteName, RouteNames } from '@/shared/navigation/routeNames';
import { PlaceholderScreen } from './PlaceholderScreen';
import { Stack } from './Stack';
import { screens } from './screens';

type Screens = Partial<Record<RouteName, ComponentType<object>>>;

/** A stack whose own navigator is still to come. The first route is the initial one. */
function stackOf(routes: readonly RouteName[], nested: Screens = {}) {
  const known: Screens = { ...screens, ...nested };
  return () => (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {routes.map((name) => (
        <Stack.Screen key={name} name={name} component={known[name] ?? PlaceholderScreen} />
      ))}
    </Stack.Navigator>
  );
}

export const AddressNavigator = stackOf([RouteNames.ADDRESS_SEARCH, RouteNames.ADDRESS_MANUAL]);

export const OnfidoNavigator = stackOf([
  RouteNames.ONFIDO_WELCOME,
  RouteNames.ONFIDO_DOCUMENT,
  RouteNames.ONFIDO_CAMERA_PERMISSION,
  RouteNames.ONFIDO_UPLOAD,
  RouteNames.ONFIDO_HOLDING,
  RouteNames.ONFIDO_SUCCESS,
  RouteNames.ONFIDO_ERROR,
]);

export const PurchasesNavigator = stackOf(
  [RouteNames.PURCHASES_TABS, RouteNames.PAYMENT_DETAILS, RouteNames.PAYMENT_HELP],
  { [RouteNames.PURCHASES_TABS]: stackOf([RouteNames.ALL_PURCHASES, RouteNames.UPCOMING_PURCHASES]) },
);

export const AccountNavigator = stackOf(
  [
    RouteNames.ACCOUNT_HOME,
    RouteNames.BOOST,
    RouteNames.SNOOZE,
    RouteNames.PROFILE,
    RouteNames.ANNUAL_STATEMENT,
    RouteNames.SUBSCRIPTION_DETAILS,
    RouteNames.DEFAULT_PURCHASE_SETTINGS,
    RouteNames.EDIT_PREFERRED_NAME,
    RouteNames.PRIVACY_SETTINGS,
    RouteNames.EDIT_ADDRESS_PREVIEW,
    RouteNames.EDIT_MOBILE_NUMBER,
    RouteNames.EDIT_MOBILE_NUMBER_OTP,
    RouteNames.PERSONAL_DETAILS_UPDATED,
    RouteNames.LINKED_CARD,
    RouteNames.AUTO_BILLING_PREFERENCE,
    RouteNames.ADDRESS,
    RouteNames.ADD_DEBIT_CARD,
    RouteNames.DEBIT_CARD_EDUCATION,
    RouteNames.PASSCODE_CREATE,
    RouteNames.UPDATE_CARD,
    RouteNames.VARBO_CARD,
    RouteNames.VARBO_UNLOCKED,
    RouteNames.SEND_EMAIL_VERIFICATION,
    RouteNames.OUTSTANDING_TASKS,
    RouteNames.WHATS_LEFT,
    RouteNames.OPEN_BANKING_CONNECTED_ACCOUNTS,
    RouteNames.OPEN_BANKING_CONNECTED_ACCOUNT,
    RouteNames.CHANGE_APP_ICON,
  ],
  { [RouteNames.ADDRESS]: AddressNavigator },
);
