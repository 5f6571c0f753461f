import { getStateFromPath, type NavigationState, type PartialState } from '@react-navigation/native';
import { RouteNames } from '@/shared/navigation/routeNames';
import type { RetailersQuery } from '@/state/retailer/types';
import { parseRetailerListDeeplink } from './parseRetailerListDeeplink';

export interface LinkTarget {
  state: PartialState<NavigationState>;
  /** What a list of retailers is fetched by. */
  filters?: RetailersQuery;
}

const screens = {
  [RouteNames.VERIFY_EMAIL]: 'verify_email/:token',
  [RouteNames.ONBOARDING_STACK]: {
    initialRouteName: RouteNames.WELCOME_TO_VARBO,
    screens: { [RouteNames.SIGN_UP]: 'signup' },
  },
  [RouteNames.INSTORE_PAY_WELCOME]: 'instore_pay_welcome',
  [RouteNames.OPEN_BANKING_CONNECTED]: 'yapily',
  [RouteNames.ONFIDO]: 'onfido',
  [RouteNames.OPEN_BANKING_CREDIT_INCREASED]: 'open_banking_credit_increased',
  [RouteNames.CREDIT_LIMIT]: 'credit_limit_builder',
  [RouteNames.ECJ_EDUCATION]: 'ecj_education',
  [RouteNames.OPEN_BANKING_CONNECT_ACCOUNT]: 'open_banking_connect_account',
  [RouteNames.OPEN_BANKING_CREDIT_NOT_INCREASED]: 'open_banking_credit_not_increased',
  [RouteNames.REFER_A_FRIEND]: 'refer',
  [RouteNames.TAB_STACK]: {
    screens: {
      [RouteNames.ACCOUNT_STACK]: {
        initialRouteName: RouteNames.ACCOUNT_HOME,
        screens: {
          [RouteNames.ADD_DEBIT_CARD]: 'add_debit_card',
          [RouteNames.ACCOUNT_HOME]: 'my_account',
          [RouteNames.VARBO_CARD]: 'varbo_card_settings',
          [RouteNames.VARBO_UNLOCKED]: 'pay_default',
          [RouteNames.CHANGE_APP_ICON]: 'app_icon',
        },
      },
      [RouteNames.HELP_STACK]: 'help',
      [RouteNames.SHOP_STACK]: { screens: { [RouteNames.DASHBOARD]: 'storefront' } },
      [RouteNames.PURCHASES_STACK]: {
        screens: {
          [RouteNames.PURCHASES_TABS]: { screens: { [RouteNames.ALL_PURCHASES]: 'purchases/:tabState' } },
        },
      },
    },
  },
};

export const linkConfig = { screens };

/** The screens that a link's path opens. Nothing for a path that the app doesn't know. */
export function targetOf(path: string): LinkTarget | undefined {
  if (path.includes('retailer/')) return retailerPage(path);
  if (path.includes('retailer_list')) return retailerList(path);
  return pageOf(path);
}

function pageOf(path: string): LinkTarget | undefined {
  const state = getStateFromPath<object>(path, linkConfig);
  return state && { state };
}

/** The id is a whole number, as text. */
function retailerPage(path: string): LinkTarget | undefined {
  const [, retailerId] = /retailer\/(\d+)(?:[/?#]|$)/.exec(path) ?? [];
  if (!retailerId) return undefined;
  const params = { retailerId, navigatedFrom: RouteNames.TAB_STACK };
  const page = { routes: [{ name: RouteNames.RETAILER_ANYWHERE, params }] };
  return { state: { routes: [{ name: RouteNames.TAB_STACK }, { name: RouteNames.ECJ_STACK, state: page }] } };
}

/** A list without filters is the storefront. */
function retailerList(path: string): LinkTarget | undefined {
  const parsed = parseRetailerListDeeplink(path);
  if (!parsed) return pageOf('storefront');
  const { title, ...filters } = parsed;
  const params = { ...filters, title, deeplink: path };
  return { filters, state: { routes: [{ name: RouteNames.RETAILER_RESULTS, params }] } };
}
