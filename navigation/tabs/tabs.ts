import { defineMessages, type MessageDescriptor } from 'react-intl';
import { RouteNames } from '@/shared/domain/routeNames';
import type { IconName } from '@/shared/ui/icons/Icon';
import { customerOpenBankingAccountAccessExpiringSelector } from '@/state/customer/selectors';
import type { RootState } from '@/state/rootState';

interface Tab {
  label: MessageDescriptor;
  icon: IconName;
  focusedIcon: IconName;
  /** Of the icon, in points. */
  width: number;
  height: number;
  /** Something waits for the customer there. */
  hasNews?: (state: RootState) => boolean | undefined;
}

const messages = defineMessages({
  shop: { id: 'v4.tabbar.shop', defaultMessage: 'Shop' },
  purchases: { id: 'v4.tabbar.purchases', defaultMessage: 'Purchases' },
  account: { id: 'v4.tabbar.myAccount', defaultMessage: 'My Account' },
  help: { id: 'v4.tabbar.help', defaultMessage: 'Help' },
});

/** How the bar shows each tab, by route name. */
const tabs = {
  [RouteNames.SHOP_STACK]: {
    label: messages.shop,
    icon: 'HomeUnfilled',
    focusedIcon: 'VarboLogoV',
    width: 16,
    height: 23,
  },
  [RouteNames.PURCHASES_STACK]: {
    label: messages.purchases,
    icon: 'PurchasesUnfilled',
    focusedIcon: 'PurchasesFilled',
    width: 30,
    height: 20,
  },
  [RouteNames.ACCOUNT_STACK]: {
    label: messages.account,
    icon: 'AccountUnfilled',
    focusedIcon: 'AccountFilled',
    width: 23,
    height: 23,
    hasNews: customerOpenBankingAccountAccessExpiringSelector,
  },
  [RouteNames.HELP_STACK]: {
    label: messages.help,
    icon: 'HelpUnfilled',
    focusedIcon: 'HelpFilled',
    width: 23,
    height: 23,
  },
} satisfies Record<string, Tab>;

export type TabName = keyof typeof tabs;

export const tabOf = (name: TabName): Tab => tabs[name];
