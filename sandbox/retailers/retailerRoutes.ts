import type {
  RecommendedRetailer,
  RetailerPage,
  RetailerRewards,
  RetailerSearchResult,
} from '../../shared/domain/retailerRecords.ts';
import { forCustomer } from '../auth/forCustomer.ts';
import { type Answer, data, json, refuse } from '../http/answers.ts';
import type { Call } from '../http/routes.ts';
import { EARN_RATE } from '../purchases/spending.ts';
import { findShop, SHOPS, shopsIn } from './catalogue.ts';
import type { Shop } from './createShop.ts';
import { describeShop, describeShopPage, logoOf } from './describeShop.ts';

type Filter = (shop: Shop) => boolean;

const isOnline: Filter = ({ storeType }) => storeType !== 'instore';
const hasLowFees: Filter = (shop) => isOnline(shop) && shop.fees.online === 0;
const hasRewards: Filter = ({ rewards }) => rewards?.online !== undefined;

/** The filters by their names in a request. Some have two, since the app's two lists of shops name them differently. */
const FILTERS: Record<string, Filter> = {
  'lower-fees': hasLowFees,
  lowerFees: hasLowFees,
  'online-dynamic-rewards': hasRewards,
  onlineDynamicRewards: hasRewards,
  vouchers: ({ vouchers }) => vouchers.length > 0,
  'pay-over-3months': ({ payOver3Months }) => payOver3Months,
};

export const retailerRoutes = forCustomer({
  'GET /customer-api/v2/retailers': (_, call) => listShops(call),
  'GET /customer-api/v2/retailers/filtered': (_, call) => listShops(call),
  'GET /customer-api/retailers': (_, call) => search(call),
  'GET /customer-api/v2/retailers/recommendations': (_, call) => recommend(call),
  'GET /customer-api/retailer/{id}': (_, { params, origin }) =>
    data(describeShopPage(shopOrRefuse(params.id), origin)),
});

function listShops({ query, origin }: Call): Answer {
  const filters = Object.entries(FILTERS).filter(([name]) => query.get(name) === 'true');
  // The app encodes the name, and its HTTP client does so again.
  const category = decodeURIComponent(query.get('category-names') ?? '');
  const ids = query.get('ids')?.split(',');
  const found = (category ? shopsIn(category) : SHOPS).filter(
    (shop) => filters.every(([, matches]) => matches(shop)) && (!ids || ids.includes(String(shop.id))),
  );
  const limit = Number(query.get('limit'));
  const number = Number(query.get('page') ?? 1);
  return json<RetailerPage>({
    data: found.slice((number - 1) * limit, number * limit).map((shop) => describeShop(shop, origin)),
    page: { number, totalPages: Math.ceil(found.length / limit), totalElements: found.length },
  });
}

/**
 * Finds shops by name, then by category. `betterDeals` are shops with rewards, of the same kind as the first one found.
 */
function search({ query, origin }: Call): Answer {
  const term = (query.get('search') ?? '').trim().toLowerCase();
  const store = query.get('storeType');
  const here = SHOPS.filter(({ storeType }) => !store || [store, 'both'].includes(storeType));
  const has = (...words: string[]) => words.some((word) => word.toLowerCase().includes(term));
  const byName = here.filter(({ name }) => has(name));
  const byKind = here.filter(({ name, category, subcategory }) => !has(name) && has(category, subcategory));
  const list = [...byName, ...byKind].slice(0, Number(query.get('limit')));
  const betterDeals = here
    .filter((shop) => shop.subcategory === list[0]?.subcategory && hasRewards(shop) && !list.includes(shop))
    .slice(0, 3);
  return data<RetailerSearchResult>({
    list: list.map((shop) => describeShop(shop, origin)),
    betterDeals: betterDeals.map((shop) => describeShop(shop, origin)),
  });
}

function recommend({ query, origin }: Call): Answer {
  const shop = shopOrRefuse(query.get('retailerIds'));
  const highestFee = 100 * Number(query.get('maxRecommendedRetailerFee'));
  const alike = shopsIn(shop.category).filter(
    (other) => other !== shop && isOnline(other) && other.fees.online <= highestFee,
  );
  return json<RecommendedRetailer[]>(
    alike.slice(0, 6).map((other) => ({
      id: other.id,
      companyName: other.name,
      companyLogo: logoOf(other, origin),
      dynamicReward: withOwnRate(other.rewards?.online),
    })),
  );
}

/** Adds the usual earn rate to a shop's percentage, since the app shows the number as it is sent. */
const withOwnRate = (reward?: RetailerRewards): RetailerRewards | undefined =>
  reward?.type === 'PERCENT' ? { ...reward, amount: EARN_RATE + (reward.amount ?? 0) } : reward;

const shopOrRefuse = (id?: string | null): Shop =>
  findShop(Number(id)) ?? refuse(404, 'unknown-retailer', 'We could not find this shop');
