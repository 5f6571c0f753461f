import { destinations } from '@/shared/navigation/destinations';
import { RouteNames } from '@/shared/navigation/routeNames';
import type { Target } from '@/shared/navigation/routeParams';
import type { RootState } from '@/state/rootState';
import { settingsIsVarboAnywherePageSelector } from '@/state/settings/selectors';
import { currentRetailerSelector } from '@/state/spend/retailer/selectors';

const SHOPS: string[] = [
  RouteNames.RETAILER_ANYWHERE,
  RouteNames.RETAILER_INTERSTITIAL,
  RouteNames.ECJ_ENABLE_CARD,
];

/** Where to go back to if a payment or a shop has asked for the debit card. Otherwise undefined. */
export function originOf(state: RootState, navigatedFrom?: string): Target | undefined {
  if (navigatedFrom === RouteNames.PAYMENT_DETAILS) return destinations.purchases;
  if (!navigatedFrom || !SHOPS.includes(navigatedFrom)) return;
  if (settingsIsVarboAnywherePageSelector(state)) return destinations.anywhere;
  const { id: retailerId, departmentId } = currentRetailerSelector(state) ?? {};
  if (!retailerId) return;
  const params = { retailerId, departmentId, isVarboAnywhere: false };
  return [RouteNames.ECJ_STACK, { screen: RouteNames.RETAILER_ANYWHERE, params }];
}
