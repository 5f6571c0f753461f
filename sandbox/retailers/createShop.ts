import type { RewardsType, StoreType } from '../../shared/domain/purchase.ts';
import type { Pennies } from '../money.ts';
import { pick, traitOf } from './traits.ts';

export interface Shop {
  id: number;
  /** A shop with two departments is in the catalogue twice, once for each. */
  departmentId?: number;
  name: string;
  category: string;
  subcategory: string;
  storeType: StoreType;
  fees: { online: Pennies; instore: Pennies };
  /** The shop's own rewards for a purchase, online and in its stores. */
  rewards?: { online?: Reward; instore?: Reward };
  vouchers: Offer[];
  payOver3Months: boolean;
  /** From 0 to 1. The most popular shops come first in lists. */
  popularity: number;
}

interface Reward {
  type: RewardsType;
  amount: number;
}

export interface Offer {
  code: string;
  value: string;
  description: string;
  terms: string;
  /** The last day of the voucher's code. */
  endDate?: string;
}

/** Makes up a shop around its name. The details look random, but are always the same for the same name. */
export function createShop(id: number, name: string, category: string, subcategory: string): Shop {
  const storeType = storeTypeOf(name, category);
  return {
    id,
    departmentId: traitOf(name, 'department') < 0.8 ? 1 : undefined,
    name,
    category,
    subcategory,
    storeType,
    fees: {
      online: pick([0, 0, 150, 250], name, 'online'),
      instore: pick([0, 150, 250, 250], name, 'instore'),
    },
    rewards: traitOf(name, 'rewards') < 0.45 ? rewardsOf(name, storeType) : undefined,
    vouchers: traitOf(name, 'vouchers') < 0.35 ? offersOf(name) : [],
    payOver3Months: traitOf(name, 'months') < 0.3,
    popularity: traitOf(name, 'popularity'),
  };
}

const OFTEN_VISITED = ['Supermarkets', 'Food & Drink', 'Fashion', 'Pets'];

function storeTypeOf(name: string, category: string): StoreType {
  return OFTEN_VISITED.includes(category)
    ? pick(['both', 'both', 'both', 'online', 'instore'], name, 'store')
    : pick(['both', 'both', 'online', 'online', 'online'], name, 'store');
}

function rewardsOf(name: string, storeType: StoreType): Shop['rewards'] {
  const reward: Reward =
    traitOf(name, 'fixed reward') < 0.1
      ? { type: 'AMOUNT', amount: 5 }
      : { type: 'PERCENT', amount: pick([1, 2, 2, 3, 4, 5, 8], name, 'percent') };
  const store =
    storeType === 'both' ? pick(['both', 'both', 'online', 'instore'], name, 'offer in') : storeType;
  return store === 'both' ? { online: reward, instore: reward } : { [store]: reward };
}

const ONE_PER_ORDER =
  'One code for each order. Not valid with other offers, on gift cards or on what is reduced already.';

const OFFERS: Omit<Offer, 'code'>[] = [
  { value: '10% off', description: '10% off everything', terms: ONE_PER_ORDER },
  { value: '15% off', description: '15% off your first order', terms: 'New customers only.' },
  {
    value: '20% off',
    description: '20% off selected lines',
    terms: ONE_PER_ORDER,
    endDate: '2030-12-31',
  },
  { value: 'Free delivery', description: 'Free delivery on any order', terms: 'Standard delivery only.' },
];

/** Makes up the shop's vouchers: three for about every fourth shop, and one for the others. */
function offersOf(name: string): Offer[] {
  const first = Math.floor(traitOf(name, 'offer') * OFFERS.length);
  const count = traitOf(name, 'offers') < 0.25 ? 3 : 1;
  const word = name
    .replace(/[^a-z]/gi, '')
    .slice(0, 6)
    .toUpperCase();
  return [...OFFERS, ...OFFERS]
    .slice(first, first + count)
    .map((offer, index) => ({ ...offer, code: `${word}${10 + index}` }));
}
