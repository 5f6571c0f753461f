import type { ProductCode } from '../../shared/domain/purchase.ts';
import type { Pennies } from '../money.ts';

interface Plan {
  loans: ProductCode[];
  /** The first instalment's share of the price. */
  down: number;
  purchaseFee: Pennies;
  firstLimit: Pennies;
}

const PLANS = {
  'varbo-sprout': { loans: ['payIn4Over6w50dwn'], down: 0.5, purchaseFee: 250, firstLimit: 20_000 },
  'varbo-keystone': { loans: ['payIn4Over6w25dwn'], down: 0.25, purchaseFee: 250, firstLimit: 60_000 },
  'varbo-summit': { loans: ['payIn4Over6w25dwn'], down: 0.25, purchaseFee: 250, firstLimit: 80_000 },
  'varbo-x-standard': {
    loans: ['payIn4Over6w25dwn', 'payIn4Over3m25dwn'],
    down: 0.25,
    purchaseFee: 250,
    firstLimit: 100_000,
  },
} satisfies Record<string, Plan>;
export type PlanCode = keyof typeof PLANS;

/** A customer without a plan of their own has the standard terms. */
export const planOf = (code: PlanCode = 'varbo-keystone'): Plan => PLANS[code];

export const LOAN_NAMES: Partial<Record<ProductCode, string>> = {
  payIn4Over6w25dwn: 'Pay over 6 weeks',
  payIn4Over6w50dwn: 'Pay over 6 weeks',
  payIn4Over3m25dwn: 'Pay over 3 months',
};
