import type { AttributionLink } from '@/platform/attribution';
import { keyValueStore } from '@/platform/keyValueStore';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { destinations } from '@/shared/navigation/destinations';
import { navigateSafelyFromDeepLink } from '@/shared/navigation/navigation';
import type { Target } from '@/shared/navigation/routeParams';
import { DeepLinkValue } from './deepLinkValue';
import { ddWarn } from './logging';

/** What each value opens. The argument is a retailer's id, an invite code or the name of a storefront's group. */
const LINKS: Record<DeepLinkValue, (argument?: string) => Target | undefined> = {
  [DeepLinkValue.RETAILER]: (id) => destinations.retailer(id),
  [DeepLinkValue.VARBO_ANYWHERE]: () => destinations.anywhere,
  [DeepLinkValue.PURCHASES]: () => destinations.allPurchases,
  [DeepLinkValue.SIGNUP]: (inviteCode) => {
    if (inviteCode) keepInviteCode(inviteCode);
    return destinations.signUp(inviteCode);
  },
  [DeepLinkValue.REFER_A_FRIEND]: () => destinations.referAFriend,
  [DeepLinkValue.DASHBOARD]: () => destinations.shop,
  [DeepLinkValue.STOREFRONT_CATEGORIES]: (groupName) => destinations.dashboard({ groupName }),
  [DeepLinkValue.ONFIDO]: () => destinations.identityCheck,
  [DeepLinkValue.OPEN_BANKING_CREDIT_INCREASED]: () => destinations.creditIncreased,
  [DeepLinkValue.OPEN_BANKING_CREDIT_NOT_INCREASED]: () => destinations.creditNotIncreased(),
  [DeepLinkValue.OPEN_BANKING]: () => destinations.dashboard({ openBanking: true }),
  [DeepLinkValue.UPDATE_CARD]: () => destinations.updateCard,
  [DeepLinkValue.VARBO_CARD]: () => destinations.varboCard,
  [DeepLinkValue.CREDIT_LIMIT_BUILDER]: () => destinations.creditLimit,
  [DeepLinkValue.HELP]: () => destinations.help,
};

/** Follows an attribution link. Values that the app doesn't know lead nowhere. */
export function handleOnDeepLink({ data }: AttributionLink) {
  const value = data?.deep_link_value ?? '';
  const target = Object.hasOwn(LINKS, value) && LINKS[value as DeepLinkValue](data?.deep_link_sub1);
  if (target) navigateSafelyFromDeepLink(...target);
}

/** Keeps the invite code for the sign-up, even if the app restarts before that. */
function keepInviteCode(inviteCode: string) {
  keyValueStore
    .setItem(StorageKey.INVITE_CODE, inviteCode)
    .catch((error) => ddWarn('AppsFlyer: Failed to store the invite code', { error }));
}
