/** Retailers and the rows of the storefront, as the back end sends them. */
import type { RewardsType, StoreType } from './purchase';

/** Rows that the back end fills. */
export const StaticRetailerGroupType = {
  LANDSCAPE_LOGO: 'LANDSCAPE_LOGO',
  PORTRAIT_LOGO: 'PORTRAIT_LOGO',
  TRENDING_WEEKLY: 'TRENDING_WEEKLY',
  TRENDING_DAILY: 'TRENDING_DAILY',
  GRID_SLIDER: 'GRID_SLIDER',
  PAY_OVER_3_MONTHS: 'PAY_OVER_3_MONTHS',
} as const;
export type StaticRetailerGroupType = (typeof StaticRetailerGroupType)[keyof typeof StaticRetailerGroupType];

/** The back end only marks where these rows stand. What they show is fetched apart. */
export const DynamicRetailerGroupType = {
  SHOP_AGAIN: 'SHOP_AGAIN',
  RECOMMENDED: 'RECOMMENDED',
  CONTINUE_SHOPPING: 'CONTINUE_SHOPPING',
  CATEGORIES: 'CATEGORIES',
} as const;
export type DynamicRetailerGroupType =
  (typeof DynamicRetailerGroupType)[keyof typeof DynamicRetailerGroupType];

/** Personalised lists of the search screen. */
export const RetailerSearchType = { RECENTLY_PURCHASED: 'RECENTLY_PURCHASED', SEARCHED: 'SEARCHED' } as const;
export type RetailerSearchType = (typeof RetailerSearchType)[keyof typeof RetailerSearchType];

/** Rows that the app adds itself. */
export const StorefrontGroupType = {
  SEARCH: 'SEARCH',
  ANYWHERE_BUTTON: 'ANYWHERE_BUTTON',
  RETAILER_PLACEHOLDER: 'RETAILER_PLACEHOLDER',
  BOTTOM_SPACER: 'BOTTOM_SPACER',
} as const;
export type StorefrontGroupType = (typeof StorefrontGroupType)[keyof typeof StorefrontGroupType];

/** One row of a storefront tab. */
export interface StorefrontGroup {
  groupType: StaticRetailerGroupType | DynamicRetailerGroupType | StorefrontGroupType;
  groupName?: string;
  retailerList?: Retailer[];
}

export interface Retailer {
  id: number;
  departmentId?: number;
  companyName: string;
  logos?: RetailerLogos;
  storeType?: StoreType;

  // Sent with lists of retailers. Most of these fields also come when a single retailer is fetched.
  fees?: ByStore<number | null>;
  dynamicRewards?: ByStore<RetailerRewards>;
  /** Only the first is shown: "noFee", "rewards", "voucher" or "payOver3Months". */
  displayTags?: string[];
  voucher?: Pick<Voucher, 'value' | 'description'>;
  vouchers?: Voucher[];

  // Sent only when a single retailer is fetched.
  companyLogo?: string;
  dynamicRewardsType?: RewardsType;
  dynamicRewardsAmount?: number;
  dynamicRewardsTypeInstore?: RewardsType;
  dynamicRewardsAmountInstore?: number;
  /** Separated by commas. */
  tags?: string;
  bestOffer?: { cssClass?: string; title?: string; text?: string };
  notices?: RetailerNotices;
}

/** A value for each kind of store that the retailer has. */
type ByStore<T> = { [Store in Exclude<StoreType, 'both'>]?: T };

export interface RetailerLogos {
  main?: string;
  portrait?: string;
  landscape?: string;
  expanded?: string;
}

export interface RetailerRewards {
  type: RewardsType;
  amount?: number;
}

export interface Voucher {
  id?: number;
  code?: string;
  value?: string;
  description?: string;
  terms?: string;
  endDate?: string;
}

export interface RetailerNotices {
  notice?: string;
  color?: string;
  fontSize?: number;
  fontBold?: boolean;
  fontItalic?: boolean;
}

/** What is suggested beside a searched retailer. */
export interface RecommendedRetailer {
  id: number;
  companyName: string;
  companyLogo?: string;
  dynamicReward?: RetailerRewards;
}

export interface RetailerCategory {
  id: number;
  name: string;
  tileImage?: string;
  hasBanners?: boolean;
  subcategories?: RetailerCategory[];
}

export interface CategoryBanner {
  retailer: Retailer;
  imageUri: string;
}

export interface RetailerPageInfo {
  /** From 1. */
  number: number;
  totalPages: number;
  totalElements: number;
}

export interface RetailerPage {
  data: Retailer[];
  page: RetailerPageInfo | null;
}

export interface RetailerSearchResult {
  list: Retailer[];
  betterDeals: Retailer[];
}
