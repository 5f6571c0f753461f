import type {
  CategoryBanner,
  DynamicRetailerGroupType,
  RecommendedRetailer,
  Retailer,
  RetailerCategory,
  RetailerPage,
  RetailerPageInfo,
  RetailerSearchResult,
  RetailerSearchType,
  StorefrontGroup,
} from '@/shared/domain/retailerRecords';

/** The lists that are made for the customer. */
export type PersonalisedGroupType = Exclude<DynamicRetailerGroupType, 'CATEGORIES'> | RetailerSearchType;

/** What a list of retailers is fetched with. All other keys are filters that the back end knows. */
export interface RetailersQuery {
  categoryName?: string;
  /** By popularity, when missing. */
  sort?: string;
  /** The first, when missing. */
  page?: number;
  [filter: string]: string | number | boolean | (string | number | boolean)[] | undefined;
}

export interface RetailerState {
  storefrontGroups: StorefrontGroup[];
  storefrontInStoreGroups?: StorefrontGroup[];
  recentRetailers: Retailer[];
  recentlySearchedRetailers: Retailer[];
  shopAgainRetailers: Retailer[];
  continueShoppingRetailers: Retailer[];
  recommendedRetailers: Retailer[] | null;
  /** Retailers that are suggested beside the one that a search has found. */
  recommendedSearch: RecommendedRetailer[];
  searchRetailers?: RetailerSearchResult;
  filteredRetailers?: Retailer[];
  filteredRetailersPageInfo: RetailerPageInfo | null;
  /** How many retailers match the filters that are being edited. */
  filteredRetailersTotal: number | null;
  categories: RetailerCategory[];
  /** The banners of each category, by its id. */
  categoryBanners: Record<number, CategoryBanner[]>;
  /** Removed while a new list is fetched. */
  retailers?: RetailerPage;
  /** How many retailers there are. Never kept between launches. */
  retailerTotal?: number;
}
