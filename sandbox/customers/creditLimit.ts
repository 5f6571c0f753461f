import type { Pennies } from '../money.ts';
import type { Customer } from './customer.ts';

export const LOWEST_LIMIT: Pennies = 5_000;
export const HIGHEST_LIMIT: Pennies = 100_000;

export const raiseLimit = (customer: Customer, by: Pennies): Customer => ({
  ...customer,
  creditLimit: Math.max(customer.creditLimit, Math.min(customer.creditLimit + by, HIGHEST_LIMIT)),
});
