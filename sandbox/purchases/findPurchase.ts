import type { Customer } from '../customers/customer.ts';
import { refuse } from '../http/answers.ts';
import type { Purchase } from './purchase.ts';

export const findPurchase = ({ purchases }: Customer, id?: string): Purchase =>
  purchases.find((purchase) => purchase.id === id) ??
  refuse(404, 'unknown-purchase', 'We could not find this purchase');

export const replacePurchase = (customer: Customer, changed: Purchase): Customer => ({
  ...customer,
  purchases: customer.purchases.map((purchase) => (purchase.id === changed.id ? changed : purchase)),
});
