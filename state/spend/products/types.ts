import type { ProductCode } from '@/shared/domain/purchase';
import type { Retailer } from '@/shared/domain/retailerRecords';

/** A way to pay that is offered for a purchase. */
export interface PurchaseProduct {
  code: ProductCode;
  name: string;
  /** In the customer's currency. */
  fees?: { instore: number; online: number };
  status: { allowed: boolean; reason?: string };
  /** The share of the price that is paid at the checkout: 0.25 is a quarter. */
  downPayment?: number;
}

export interface PurchaseProducts {
  debits: PurchaseProduct[];
  loans: PurchaseProduct[];
}

export interface ProductsState {
  purchaseUnlockProduct: PurchaseProduct | null;
  /** Null until the products for the current shop have been fetched. */
  purchaseProducts?: PurchaseProducts | null;
  /** The shop whose products were asked for last; none where the customer may buy anywhere. */
  purchaseProductsRetailerId?: Retailer['id'];
}
