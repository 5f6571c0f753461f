import type { StackHeaderProps, StackNavigationOptions } from '@react-navigation/stack';
import type { MessageDescriptor } from 'react-intl';
import { useSelector } from 'react-redux';
import { TrackingDomain, TrackingFeature, TrackingSubFeature } from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { customerHasLinkedCardSelector } from '@/state/customer/selectors';
import { settingsCardPushActiveWalletSelector } from '@/state/settings/selectors';
import { AddressNavigator } from '../AddressNavigator';
import { routeTitleHeader } from '../headers';
import { Stack } from '../Stack';
import { screensOf } from '../screensOf';
import { tabStackOptions } from '../tabStackOptions';
import { accountMessages as messages } from './messages';

const titled = (title: MessageDescriptor) => ({ options: { header: routeTitleHeader({ title }) } });
const headerless: StackNavigationOptions = { headerShown: false };

/** My Account: its home, and the pages that open from there. */
export function AccountNavigator() {
  const wallet = useSelector(settingsCardPushActiveWalletSelector) ?? 'defaultWallet';
  const hasDebitCard = useSelector(customerHasLinkedCardSelector);

  /** On the way to a payment the customer only confirms the card, and the title says so. */
  const debitCardHeader = ({ route, ...screen }: StackHeaderProps) => {
    const { navigatedFrom } = (route.params ?? {}) as { navigatedFrom?: string };
    const isForPayment = navigatedFrom === RouteNames.PAYMENT_DETAILS;
    const title = hasDebitCard ? messages.updateDebitCard : messages.addDebitCard;
    return routeTitleHeader({ title: isForPayment ? messages.confirmCardDetails : title })({
      route,
      ...screen,
    });
  };

  return (
    <Stack.Navigator screenOptions={tabStackOptions}>
      {screensOf(RouteNames.ACCOUNT_STACK, {
        [RouteNames.ACCOUNT_HOME]: { options: headerless },
        [RouteNames.BOOST]: titled(messages.boost),
        [RouteNames.SNOOZE]: titled(messages.snooze),
        [RouteNames.PROFILE]: titled(messages.profileTitle),
        [RouteNames.ANNUAL_STATEMENT]: titled(messages.annualStatements),
        [RouteNames.SUBSCRIPTION_DETAILS]: titled(messages.subscription),
        [RouteNames.DEFAULT_PURCHASE_SETTINGS]: titled(messages.purchaseSettings),
        [RouteNames.EDIT_PREFERRED_NAME]: titled(messages.updateDetailsTitle),
        [RouteNames.PRIVACY_SETTINGS]: titled(messages.privacySettings),
        [RouteNames.EDIT_MOBILE_NUMBER]: titled(messages.updateDetailsTitle),
        [RouteNames.LINKED_CARD]: titled(messages.debitCardTitle),
        [RouteNames.AUTO_BILLING_PREFERENCE]: titled(messages.autoBilling),
        [RouteNames.ADDRESS]: { component: AddressNavigator, options: headerless },
        [RouteNames.ADD_DEBIT_CARD]: { options: { header: debitCardHeader } },
        [RouteNames.VARBO_CARD]: titled(messages.varboCardTitle),
        [RouteNames.VARBO_UNLOCKED]: {
          ...titled(messages[wallet]),
          initialParams: {
            domain: TrackingDomain.SPEND,
            feature: TrackingFeature.PURCHASE,
            sub_feature: TrackingSubFeature.WALLET_TOGGLE_SETTING,
          },
        },
        [RouteNames.OUTSTANDING_TASKS]: titled(messages.outstandingTasks),
        [RouteNames.OPEN_BANKING_CONNECTED_ACCOUNTS]: titled(messages.connectedAccounts),
        [RouteNames.OPEN_BANKING_CONNECTED_ACCOUNT]: { options: headerless },
        [RouteNames.CHANGE_APP_ICON]: titled(messages.appIcon),
      })}
    </Stack.Navigator>
  );
}
