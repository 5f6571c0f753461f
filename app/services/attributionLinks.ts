import type { AttributionLink } from '@/platform/attribution';
import { keyValueStore } from '@/platform/keyValueStore';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { navigateSafelyFromDeepLink } from '@/shared/navigation/navigation';
import { type RouteName, RouteNames } from '@/shared/navigation/routeNames';
import { DeepLinkValue } from './deepLinkValue';
import { ddWarn } from './logging';

type Route = [RouteName, ...RouteName[]];

const ACCOUNT: Route = [RouteNames.TAB_STACK, RouteNames.ACCOUNT_STACK];
const SHOP: Route = [RouteNames.TAB_STACK, RouteNames.SHOP_STACK];

/** What each value opens. The argument is a retailer's id, an invite code or a storefront group's name. */
const LINKS: Record<DeepLinkValue, (argument?: string) => void> = {
  [DeepLinkValue.RETAILER]: openRetailer,
  [DeepLinkValue.VARBO_ANYWHERE]: () =>
    open([RouteNames.ECJ_STACK, RouteNames.RETAILER_ANYWHERE], { isVarboAnywhere: true }),
  [DeepLinkValue.PURCHASES]: () =>
    open([
      RouteNames.TAB_STACK,
      RouteNames.PURCHASES_STACK,
      RouteNames.PURCHASES_TABS,
      RouteNames.ALL_PURCHASES,
    ]),
  [DeepLinkValue.SIGNUP]: openSignUp,
  [DeepLinkValue.REFER_A_FRIEND]: () => open([RouteNames.REFER_A_FRIEND]),
  [DeepLinkValue.DASHBOARD]: () => open(SHOP),
  [DeepLinkValue.STOREFRONT_CATEGORIES]: (groupName) => open([...SHOP, RouteNames.DASHBOARD], { groupName }),
  [DeepLinkValue.ONFIDO]: () => open([RouteNames.ONFIDO]),
  [DeepLinkValue.OPEN_BANKING_CREDIT_INCREASED]: () => open([RouteNames.OPEN_BANKING_CREDIT_INCREASED]),
  [DeepLinkValue.OPEN_BANKING_CREDIT_NOT_INCREASED]: () =>
    open([RouteNames.OPEN_BANKING_CREDIT_NOT_INCREASED]),
  [DeepLinkValue.OPEN_BANKING]: () => open([...SHOP, RouteNames.DASHBOARD], { openBanking: true }),
  [DeepLinkValue.UPDATE_CARD]: () => openAbove(ACCOUNT, RouteNames.UPDATE_CARD),
  [DeepLinkValue.VARBO_CARD]: () => openAbove(ACCOUNT, RouteNames.VARBO_CARD),
  [DeepLinkValue.CREDIT_LIMIT_BUILDER]: () => open([RouteNames.CREDIT_LIMIT]),
  [DeepLinkValue.HELP]: () => open([RouteNames.TAB_STACK, RouteNames.HELP_STACK]),
};

/** Follows an attribution link. Values that the app doesn't know lead nowhere. */
export function handleOnDeepLink({ data }: AttributionLink) {
  const value = data.deep_link_value ?? '';
  if (Object.hasOwn(LINKS, value)) LINKS[value as DeepLinkValue](data.deep_link_sub1);
}

/** Goes through the navigators to the last route, which gets the params. */
function open([outermost, ...inner]: Route, params?: object) {
  const nested = inner.reduceRight<object | undefined>(
    (innerParams, screen) => ({ screen, params: innerParams }),
    params,
  );
  navigateSafelyFromDeepLink(outermost, nested);
}

/** The stack's first screen stays beneath, so that going back leads there. */
function openAbove(stack: Route, screen: RouteName) {
  open(stack, { screen, initial: false });
}

/** A retailer's id is a whole number. Another text leads nowhere. */
function openRetailer(retailerId = '') {
  if (!/^\d+$/.test(retailerId)) return;
  open([RouteNames.ECJ_STACK, RouteNames.RETAILER_ANYWHERE], { retailerId, isVarboAnywhere: false });
}

/** The code outlives a restart before the customer signs up. */
function openSignUp(inviteCode?: string) {
  if (typeof inviteCode !== 'string' || !inviteCode) return open([RouteNames.SIGN_UP]);
  keyValueStore
    .setItem(StorageKey.INVITE_CODE, inviteCode)
    .catch((error) => ddWarn('AppsFlyer: Failed to store the invite code', { error }));
  open([RouteNames.SIGN_UP], { inviteCode });
}
