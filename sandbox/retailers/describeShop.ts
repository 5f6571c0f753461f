import type { Retailer, RetailerLogos, Voucher } from '../../shared/domain/retailerRecords.ts';
import { toMajor } from '../money.ts';
import type { Offer, Shop } from './createShop.ts';
import { specialPages } from './specialPages.ts';

const logosOf = ({ id }: Shop, origin: string): Required<RetailerLogos> => {
  const pictures = `${origin}/gb.assets/shops/${id}`;
  return {
    main: `${pictures}/logo.svg`,
    portrait: `${pictures}/window.svg`,
    landscape: `${pictures}/window.svg`,
    expanded: `${pictures}/poster.svg`,
  };
};

export const logoOf = (shop: Shop, origin: string): string => logosOf(shop, origin).main;

type ListedShop = Retailer & { logos: Required<RetailerLogos> };

/** The shop as lists of shops contain it. */
export function describeShop(shop: Shop, origin: string): ListedShop {
  const { id, departmentId, name, storeType, fees, rewards, vouchers } = shop;
  return {
    id,
    departmentId,
    companyName: name,
    logos: logosOf(shop, origin),
    storeType,
    fees: {
      ...(storeType !== 'instore' && { online: toMajor(fees.online) }),
      ...(storeType !== 'online' && { instore: toMajor(fees.instore) }),
    },
    dynamicRewards: rewards,
    displayTags: displayTagsOf(shop),
    voucher: vouchers[0] && { value: vouchers[0].value, description: vouchers[0].description },
    vouchers: describeVouchers(shop),
  };
}

/** The shop as its own page gets it: with more details, but without the single `voucher` that lists show. */
export function describeShopPage(shop: Shop, origin: string): Retailer {
  const { rewards } = shop;
  const { voucher, ...listed } = describeShop(shop, origin);
  return {
    ...listed,
    companyLogo: logoOf(shop, origin),
    tags: shop.category.toLowerCase(),
    dynamicRewardsType: rewards?.online?.type,
    dynamicRewardsAmount: rewards?.online?.amount,
    dynamicRewardsTypeInstore: rewards?.instore?.type,
    dynamicRewardsAmountInstore: rewards?.instore?.amount,
    ...specialPages(`${origin}/site/shops/${shop.id}`)[shop.name],
  };
}

function displayTagsOf({ fees, rewards, vouchers, payOver3Months }: Shop): string[] {
  const tags = {
    voucher: vouchers.length > 0,
    rewards: rewards !== undefined,
    payOver3Months,
    noFee: fees.online === 0 && fees.instore === 0,
  };
  return Object.entries(tags).flatMap(([tag, applies]) => (applies ? tag : []));
}

const describeVouchers = ({ id, vouchers }: Shop): Voucher[] =>
  vouchers.map((offer: Offer, index) => ({ id: id * 10 + index, ...offer }));
