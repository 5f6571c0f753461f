import type { StorefrontGroup } from '../../shared/domain/retailerRecords.ts';
import type { Customer } from '../customers/customer.ts';
import { CATEGORIES, findShop, SHOPS, shopsIn } from './catalogue.ts';
import type { Shop } from './createShop.ts';

type Group = Omit<StorefrontGroup, 'retailerList'> & { shops?: Shop[] };

const ROW = 12;

/**
 * The rows of a storefront tab, from top to bottom. The app fills those without `shops`, except "New this week", which
 * stays empty.
 */
export function storefrontGroups(store: 'online' | 'instore', tags: string[]): Group[] {
  const here = SHOPS.filter(({ storeType }) => [store, 'both'].includes(storeType));
  const liked = CATEGORIES.filter(({ name }) => tags.includes(name.toLowerCase()));
  return [
    { groupType: 'LANDSCAPE_LOGO', groupName: 'Featured', shops: here.slice(0, 6) },
    { groupType: 'PORTRAIT_LOGO', groupName: 'New this week' },
    { groupType: 'SHOP_AGAIN', groupName: 'Shop again' },
    ...liked.map(
      ({ name }): Group => ({
        groupType: 'PORTRAIT_LOGO',
        groupName: `Because you like ${name}`,
        shops: here.filter(({ category }) => category === name).slice(0, ROW),
      }),
    ),
    { groupType: 'CATEGORIES', groupName: 'Shop by category' },
    {
      groupType: 'PORTRAIT_LOGO',
      groupName: 'No fees this week',
      shops: here.filter(({ fees }) => fees[store] === 0).slice(6, 6 + ROW),
    },
    { groupType: 'TRENDING_DAILY', groupName: 'Trending today', shops: here.slice(18, 27) },
    { groupType: 'TRENDING_WEEKLY', groupName: 'Trending this week', shops: here.slice(27, 36) },
    {
      groupType: 'GRID_SLIDER',
      groupName: 'Most rewarding',
      shops: here.filter(({ rewards }) => (rewards?.[store]?.amount ?? 0) >= 4).slice(0, 18),
    },
    { groupType: 'RECOMMENDED', groupName: 'Recommended for you' },
    {
      groupType: 'PAY_OVER_3_MONTHS',
      groupName: 'Pay over 3 months',
      shops: here.filter(({ payOver3Months }) => payOver3Months).slice(0, ROW),
    },
    { groupType: 'CONTINUE_SHOPPING', groupName: 'Continue shopping' },
    {
      groupType: 'PORTRAIT_LOGO',
      groupName: 'Voucher codes',
      shops: here.filter(({ vouchers }) => vouchers.length > 0).slice(ROW, 2 * ROW),
    },
  ];
}

/** The rows whose shops depend on the customer. */
export const PERSONAL_GROUPS = {
  CONTINUE_SHOPPING: ({ visitedRetailers, purchases }: Customer): Shop[] =>
    toShops(visitedRetailers.filter((id) => purchases.every(({ retailerId }) => retailerId !== id))),
  SHOP_AGAIN: (customer: Customer): Shop[] => boughtAt(customer).slice(0, ROW),
  RECENTLY_PURCHASED: (customer: Customer): Shop[] => boughtAt(customer).slice(0, 5),
  RECOMMENDED: (customer: Customer): Shop[] => {
    const known = boughtAt(customer);
    const alike = known.flatMap(({ category }) => shopsIn(category));
    // Customers who have bought nothing yet get a shorter row, since little is known about them.
    const count = known.length > 0 ? ROW : 6;
    return [...new Set([...alike, ...SHOPS])].filter((shop) => !known.includes(shop)).slice(0, count);
  },
  SEARCHED: (_customer: Customer, retailerIds: number[]): Shop[] => toShops(retailerIds),
};

export type PersonalGroup = keyof typeof PERSONAL_GROUPS;

/** Where the customer has shopped, the last shop first. */
function boughtAt({ purchases }: Customer): Shop[] {
  const latest = purchases.toSorted((a, b) => (a.madeAt < b.madeAt ? 1 : -1));
  return toShops(latest.map(({ retailerId }) => retailerId));
}

const toShops = (ids: (number | undefined)[]): Shop[] =>
  [...new Set(ids)].flatMap((id) => findShop(id) ?? []);
