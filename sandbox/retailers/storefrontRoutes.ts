import type { CategoryBanner, RetailerCategory } from '../../shared/domain/retailerRecords.ts';
import { forCustomer } from '../auth/forCustomer.ts';
import { data, exactJson, json, refuse } from '../http/answers.ts';
import { listOf, number, oneOf, optional, readBody, record } from '../http/readBody.ts';
import { CATEGORIES, type Category, shopsIn } from './catalogue.ts';
import { describeShop } from './describeShop.ts';
import { PERSONAL_GROUPS, type PersonalGroup, storefrontGroups } from './groups.ts';

const isRequest = record({
  type: oneOf(...(Object.keys(PERSONAL_GROUPS) as PersonalGroup[])),
  params: optional(record({ retailerIds: listOf(number) })),
});

/** What the storefront's tabs and the categories page are made of. */
export const storefrontRoutes = forCustomer({
  'GET /customer-api/retailers/groups': (_, { query, origin }) => {
    const store = query.get('storeType') === 'instore' ? 'instore' : 'online';
    const groups = storefrontGroups(store, query.get('tags')?.split(',') ?? []);
    return data({
      groups: groups.slice(0, Number(query.get('limit'))).map(({ shops, ...group }) => ({
        ...group,
        retailerList: shops?.map((shop) => describeShop(shop, origin)),
      })),
    });
  },

  'POST /customer-api/retailers/dynamic-groups': (customer, { body, origin }) => {
    const { groups } = readBody({ groups: body }, { groups: listOf(isRequest) });
    const filled = groups.map(({ type, params }) => {
      const shops = PERSONAL_GROUPS[type](customer, params?.retailerIds ?? []);
      return [type, shops.map((shop) => describeShop(shop, origin))];
    });
    // An empty list is sent as it is: if it came as null, the app would keep the shops that it has.
    return exactJson(Object.fromEntries(filled));
  },

  'GET /customer-api/v2/retailer-categories': (_, { origin }) =>
    json(CATEGORIES.map((category) => describeCategory(category, origin))),

  'GET /customer-api/v2/retailer-categories/{id}': (_, { params, origin }) => {
    const all = CATEGORIES.flatMap((category) => [category, ...category.subcategories]);
    const category = all.find(({ id }) => String(id) === params.id);
    if (!category) return refuse(404, 'unknown-category', 'There is no such category');
    const banners = category.hasBanners ? shopsIn(category.name).slice(0, 3) : [];
    return json({
      id: category.id,
      banners: banners.map((shop): CategoryBanner => {
        const retailer = describeShop(shop, origin);
        return { retailer, imageUri: retailer.logos.expanded };
      }),
    });
  },
});

const describeCategory = (
  { id, name, hasBanners, subcategories }: Category,
  origin: string,
): RetailerCategory => ({
  id,
  name,
  hasBanners,
  tileImage: `${origin}/gb.assets/categories/${id}.svg`,
  subcategories: subcategories.map((each) => describeCategory(each, origin)),
});
