import { StoreType } from '@/shared/domain/purchase';
import type { RouteIn } from './navigatorRoutes';
import { type RouteName, RouteNames } from './routeNames';
import type { RouteParams, Target } from './routeParams';

type Tab = RouteIn<typeof RouteNames.TAB_STACK>;

const to = (...target: Target) => target;

/** A tab as the customer left it. */
const tab = (screen: Tab) => to(RouteNames.TAB_STACK, { screen });

/** A screen within a tab. The tab's first screen lies beneath it, so that the customer can go back. */
const inTab = <Within extends Tab, Screen extends RouteIn<Within>>(
  within: Within,
  ...[screen, params]: Target<Screen>
) => [RouteNames.TAB_STACK, { screen: within, params: { screen, params, initial: false } }] as Target;

/** Links and notifications bring ids as texts or as numbers. */
const isId = (id: unknown) => /^\d*[1-9]\d*$/.test(String(id));

/** Everywhere that links, notifications and attribution lead: `navigate(...destinations.creditLimit)` */
export const destinations = {
  signUp: (inviteCode?: string) =>
    to(RouteNames.ONBOARDING_STACK, {
      screen: RouteNames.SIGN_UP,
      params: inviteCode ? { inviteCode } : undefined,
      initial: false,
    }),
  verifyEmail: (token: string) => to(RouteNames.VERIFY_EMAIL, { token }),
  identityCheck: to(RouteNames.ONFIDO),
  allDone: to(RouteNames.ALL_DONE),

  shop: tab(RouteNames.SHOP_STACK),
  dashboard: (params?: RouteParams['Dashboard']) =>
    inTab(RouteNames.SHOP_STACK, RouteNames.DASHBOARD, params),
  retailers: (params: RouteParams['RetailerResults']) =>
    to(RouteNames.RETAILER_RESULTS, { ...params, storefront: StoreType.ONLINE }),
  retailer: (id: unknown, navigatedFrom?: RouteName) =>
    isId(id)
      ? to(RouteNames.ECJ_STACK, {
          screen: RouteNames.RETAILER_ANYWHERE,
          params: {
            retailerId: Number(id),
            isVarboAnywhere: false,
            storefront: StoreType.ONLINE,
            navigatedFrom,
          },
        })
      : undefined,
  anywhere: to(RouteNames.ECJ_STACK, {
    screen: RouteNames.RETAILER_ANYWHERE,
    params: { isVarboAnywhere: true },
  }),
  purchaseEducation: to(RouteNames.ECJ_EDUCATION),
  inStoreWelcome: to(RouteNames.INSTORE_PAY_WELCOME),

  purchases: tab(RouteNames.PURCHASES_STACK),
  allPurchases: inTab(RouteNames.PURCHASES_STACK, RouteNames.PURCHASES_TABS, {
    screen: RouteNames.ALL_PURCHASES,
  }),
  upcomingPurchases: inTab(RouteNames.PURCHASES_STACK, RouteNames.PURCHASES_TABS, {
    screen: RouteNames.UPCOMING_PURCHASES,
  }),
  purchase: (id: unknown) =>
    isId(id)
      ? inTab(RouteNames.PURCHASES_STACK, RouteNames.PAYMENT_DETAILS, { transactionId: String(id) })
      : undefined,
  purchaseApproval: (params: RouteParams['VarboExpressPurchaseApprovalScreen']) =>
    to(RouteNames.VARBO_EXPRESS_PURCHASE_APPROVAL, params),
  declinedPurchase: (params: RouteParams['DeclineNotification']) =>
    to(RouteNames.DECLINE_NOTIFICATION, params),

  openBanking: to(RouteNames.OPEN_BANKING_CONNECT_ACCOUNT),
  openBankingUS: to(RouteNames.PLAID_START),
  openBankingConnected: (params: RouteParams['OpenBankingConnected']) =>
    to(RouteNames.OPEN_BANKING_CONNECTED, params),
  creditIncreased: to(RouteNames.OPEN_BANKING_CREDIT_INCREASED),
  creditNotIncreased: (params?: RouteParams['OpenBankingCreditNotIncreased']) =>
    to(RouteNames.OPEN_BANKING_CREDIT_NOT_INCREASED, params),
  creditLimit: to(RouteNames.CREDIT_LIMIT),

  account: inTab(RouteNames.ACCOUNT_STACK, RouteNames.ACCOUNT_HOME),
  varboCard: inTab(RouteNames.ACCOUNT_STACK, RouteNames.VARBO_CARD),
  defaultWallet: inTab(RouteNames.ACCOUNT_STACK, RouteNames.VARBO_UNLOCKED),
  addDebitCard: (params?: RouteParams['AddDebitCard']) =>
    inTab(RouteNames.ACCOUNT_STACK, RouteNames.ADD_DEBIT_CARD, params),
  linkedCard: inTab(RouteNames.ACCOUNT_STACK, RouteNames.LINKED_CARD),
  connectedAccounts: inTab(RouteNames.ACCOUNT_STACK, RouteNames.OPEN_BANKING_CONNECTED_ACCOUNTS),
  updateCard: inTab(RouteNames.ACCOUNT_STACK, RouteNames.UPDATE_CARD),
  whatsLeft: inTab(RouteNames.ACCOUNT_STACK, RouteNames.WHATS_LEFT),
  outstandingTasks: inTab(RouteNames.ACCOUNT_STACK, RouteNames.OUTSTANDING_TASKS),
  emailVerification: inTab(RouteNames.ACCOUNT_STACK, RouteNames.SEND_EMAIL_VERIFICATION),
  appIcon: inTab(RouteNames.ACCOUNT_STACK, RouteNames.CHANGE_APP_ICON),
  referAFriend: to(RouteNames.REFER_A_FRIEND),
  help: tab(RouteNames.HELP_STACK),
  helpWith: (params: RouteParams['Help']) => inTab(RouteNames.HELP_STACK, RouteNames.HELP, params),
};
