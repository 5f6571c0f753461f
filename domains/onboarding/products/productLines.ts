import type { SignUpProduct } from '@/state/signUp/types';

/** What the credit decision may assign to a new customer. */
export const VarboProductLineCode = {
  VARBO_SPROUT: 'varbo-sprout',
  VARBO_KEYSTONE: 'varbo-keystone',
  VARBO_SUMMIT: 'varbo-summit',
} as const;
export type VarboProductLineCode = (typeof VarboProductLineCode)[keyof typeof VarboProductLineCode];

export const PRODUCT_LINE_CODES_WITH_ASSIGNMENT_SCREENS = Object.values(VarboProductLineCode);

/** The product line of a new customer, if there is a screen that presents it. */
export const toProductLine = (product?: SignUpProduct): VarboProductLineCode | undefined =>
  PRODUCT_LINE_CODES_WITH_ASSIGNMENT_SCREENS.find((code) => code === product?.productLineCode);

const { VARBO_SPROUT, VARBO_KEYSTONE, VARBO_SUMMIT } = VarboProductLineCode;

/** What advertisements call each product line. Customers who get a different line are told so. */
export const PRODUCT_LINE_UTM_PRODUCT_NAMES = {
  [VARBO_SPROUT]: 'varbo-sprout',
  [VARBO_KEYSTONE]: 'varbo-keystone',
  [VARBO_SUMMIT]: 'varbo-keystone',
};

export const PRODUCT_LINE_IMAGE_NAMES = {
  [VARBO_SPROUT]: 'varbo-sprout',
  [VARBO_KEYSTONE]: 'varbo-keystone',
  [VARBO_SUMMIT]: 'varbo-keystone',
};

const keystoneValues = { APR: 22.6, TRANSACTION_TOTAL: 780, TRANSACTION_FEE: 14.5 };

/** The example that the law requires: `APR` in percent, the amounts in the customer's currency. */
export const PRODUCT_LINE_REPRESENTATIVE_VALUES = {
  [VARBO_SPROUT]: { APR: 25.2, TRANSACTION_TOTAL: 230, TRANSACTION_FEE: 4.77 },
  [VARBO_KEYSTONE]: keystoneValues,
  [VARBO_SUMMIT]: keystoneValues,
};
