import { isTrue } from '@/shared/domain/text';
import { destinations } from '@/shared/navigation/destinations';
import { RouteNames } from '@/shared/navigation/routeNames';
import type { Target } from '@/shared/navigation/routeParams';
import type { RetailersQuery } from '@/state/retailer/types';
import { parseRetailerListDeeplink } from './parseRetailerListDeeplink';

/** Where a link leads. Some pages take the next part of the link's path, or something from its query. */
type Page = Target | ((next: string, query: Record<string, string | undefined>) => Target | undefined);

/** The screen that a link opens, by the first part of its path. */
export const PAGES: Record<string, Page> = {
  signup: (_, { inviteCode }) => destinations.signUp(inviteCode),
  verify_email: (token) => (token ? destinations.verifyEmail(token) : undefined),
  onfido: destinations.identityCheck,
  storefront: destinations.dashboard(),
  instore_pay_welcome: destinations.inStoreWelcome,
  ecj_education: destinations.purchaseEducation,
  purchases: () => destinations.allPurchases,
  yapily: (_, { consent, institution, 'user-uuid': userId }) =>
    destinations.openBankingConnected({ consent, institution, 'user-uuid': userId }),
  open_banking_connect_account: destinations.openBanking,
  open_banking_credit_increased: destinations.creditIncreased,
  open_banking_credit_not_increased: (_, { shouldTryAgain }) =>
    destinations.creditNotIncreased({ shouldTryAgain: isTrue(shouldTryAgain) }),
  credit_limit_builder: destinations.creditLimit,
  refer: destinations.referAFriend,
  my_account: destinations.account,
  add_debit_card: destinations.addDebitCard(),
  varbo_card_settings: destinations.varboCard,
  pay_default: destinations.defaultWallet,
  app_icon: destinations.appIcon,
  help: destinations.help,
};

export interface LinkTarget {
  screen: Target;
  /** For a list of retailers: the filters to fetch it with. */
  filters?: RetailersQuery;
}

/** The screen that a link's path opens. Nothing for a path that the app doesn't know. */
export function targetOf(link: string): LinkTarget | undefined {
  const [, retailerId] = /retailer\/([^/?#]+)/.exec(link) ?? [];
  if (retailerId) return retailerPage(retailerId);
  if (link.includes('retailer_list')) return retailerList(link);
  const screen = pageOf(link);
  return screen && { screen };
}

function pageOf(link: string) {
  const [path = '', query = ''] = link.split(/[?#]/);
  const [name = '', next = ''] = path.split('/');
  const page = Object.hasOwn(PAGES, name) ? PAGES[name] : undefined;
  if (typeof page !== 'function') return next ? undefined : page;
  return page(decodeURIComponent(next), Object.fromEntries(new URLSearchParams(query)));
}

function retailerPage(id: string): LinkTarget | undefined {
  const screen = destinations.retailer(id, RouteNames.TAB_STACK);
  return screen && { screen };
}

/** A link to a list without filters opens the storefront. Any other list begins with its first page. */
function retailerList(deeplink: string): LinkTarget {
  const parsed = parseRetailerListDeeplink(deeplink);
  if (!parsed) return { screen: destinations.dashboard() };
  const { title, page: _page, ...filters } = parsed;
  return { filters, screen: destinations.retailers({ ...filters, title, deeplink }) };
}
