import type { RetailerCategory } from '@/shared/domain/retailerRecords';

/** In the order in which they are shown. */
const TOP_CATEGORIES = [
  'Fashion',
  'Electronics',
  'Sports & Outdoor',
  'Travel',
  'Home & Garden',
  'Health & Beauty',
  'Supermarkets',
  'Marketplace',
  'Food & Drink',
  'Toys & Games',
  'Pets',
  'Kids',
];

/** The categories that the storefront shows. The back end may write their names in capitals. */
export const getTopCategories = (categories: readonly RetailerCategory[]): RetailerCategory[] =>
  TOP_CATEGORIES.flatMap(
    (top) => categories.find(({ name = '' }) => name.toLowerCase() === top.toLowerCase()) ?? [],
  );
