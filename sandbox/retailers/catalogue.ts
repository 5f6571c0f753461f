import { createShop, type Shop } from './createShop.ts';
import { AFFILIATES, ENERGY_COMPANIES, SHOP_NAMES } from './names.ts';

export interface Category {
  id: number;
  name: string;
  hasBanners: boolean;
  subcategories: Category[];
}

const WITHOUT_BANNERS = ['Supermarkets', 'Pets', 'Energy', 'Running'];

export const CATEGORIES: Category[] = Object.entries(SHOP_NAMES).map(([name, subcategories], index) => ({
  id: index + 1,
  name,
  hasBanners: !WITHOUT_BANNERS.includes(name),
  subcategories: Object.keys(subcategories).map((subcategory, place) => ({
    id: (index + 1) * 100 + place + 1,
    name: subcategory,
    hasBanners: !WITHOUT_BANNERS.includes(subcategory),
    subcategories: [],
  })),
}));

const WITH_TWO_DEPARTMENTS = ['Merryfair Parks', 'Whiskworth'];

/** All shops, the most popular first. */
export const SHOPS: Shop[] = [...namedShops(), ...energyCompanies(), ...affiliates()]
  .flatMap((shop) =>
    WITH_TWO_DEPARTMENTS.includes(shop.name)
      ? [1, 2].map((departmentId) => ({ ...shop, departmentId }))
      : shop,
  )
  .sort((a, b) => b.popularity - a.popularity);

const shopsById = new Map(SHOPS.map((shop) => [shop.id, shop]));

export const findShop = (id: number | undefined): Shop | undefined =>
  id === undefined ? undefined : shopsById.get(id);

export function shopNamed(name: string): Shop {
  const shop = SHOPS.find((each) => each.name === name);
  if (!shop) throw new Error(`There is no shop named ${name}`);
  return shop;
}

/** The shops of a category or subcategory. */
export const shopsIn = (category: string): Shop[] =>
  SHOPS.filter((shop) => [shop.category, shop.subcategory].includes(category));

function namedShops(): Shop[] {
  const all = Object.entries(SHOP_NAMES).flatMap(([category, subcategories]) =>
    Object.entries(subcategories).flatMap(([subcategory, names]) =>
      names.split(', ').map((name) => ({ name, category, subcategory })),
    ),
  );
  return all
    .filter(({ name }) => name !== '')
    .map(({ name, category, subcategory }, index) => createShop(1001 + index, name, category, subcategory));
}

function energyCompanies(): Shop[] {
  return Object.entries(ENERGY_COMPANIES).map(([id, name]) => ({
    ...createShop(Number(id), name, 'Home & Garden', 'Energy'),
    storeType: 'online',
    vouchers: [],
  }));
}

/** These shops come last in the catalogue, since their popularity is 0. */
function affiliates(): Shop[] {
  return Object.entries(AFFILIATES).map(([id, name]) => ({
    ...createShop(Number(id), name, 'Marketplace', 'Everything'),
    storeType: 'online',
    popularity: 0,
  }));
}
