import type { MessageDescriptor } from 'react-intl';
import { defineMessages } from '@/i18n/defineMessages';
import type { RouteIn } from '@/shared/navigation/navigatorRoutes';
import { RouteNames } from '@/shared/navigation/routeNames';
import { customerOpenBankingAccountAccessExpiringSelector } from '@/state/customer/selectors';
import type { RootState } from '@/state/rootState';
import type { IconName } from '@/ui/icons/Icon';

export type TabName = RouteIn<typeof RouteNames.TAB_STACK>;

interface Tab {
  label: MessageDescriptor;
  icon: IconName;
  focusedIcon: IconName;
  testID: string;
  /** Whether something waits for the customer in this tab. Unless the tab is open, its button then has a red dot. */
  hasNews?: (state: RootState) => boolean | undefined;
}

const messages = defineMessages({
  shop: { id: 'v4.tabbar.shop', defaultMessage: 'Shop' },
  purchases: { id: 'v4.tabbar.purchases', defaultMessage: 'Purchases' },
  account: { id: 'v4.tabbar.myAccount', defaultMessage: 'My Account' },
  help: { id: 'v4.tabbar.help', defaultMessage: 'Help' },
});

/** How the bar shows each tab, by route name. */
export const tabs: Readonly<Record<TabName, Tab>> = {
  [RouteNames.SHOP_STACK]: {
    label: messages.shop,
    icon: 'HomeUnfilled',
    focusedIcon: 'VarboLogoV',
    testID: 'shop-tab-button',
  },
  [RouteNames.PURCHASES_STACK]: {
    label: messages.purchases,
    icon: 'PurchasesUnfilled',
    focusedIcon: 'PurchasesFilled',
    testID: 'purchases-tab-button',
  },
  [RouteNames.ACCOUNT_STACK]: {
    label: messages.account,
    icon: 'AccountUnfilled',
    focusedIcon: 'AccountFilled',
    testID: 'account-tab-button',
    hasNews: customerOpenBankingAccountAccessExpiringSelector,
  },
  [RouteNames.HELP_STACK]: {
    label: messages.help,
    icon: 'HelpUnfilled',
    focusedIcon: 'HelpFilled',
    testID: 'help-tab-button',
  },
};
