import type { Customer } from '../customers/customer.ts';
import type { Time } from '../time.ts';
import { bought, everySixthDay, refunded } from './seeds.ts';

/** Closed purchases with every kind of refund, many others, and two purchases that wait for approval. */
export const oftenRefunded = (self: Customer, today: Time): Partial<Customer> => ({
  plan: 'varbo-x-standard',
  creditLimit: 80_000,
  purchases: bought(
    self,
    today,
    // Half the price was paid by then. The refund clears the rest, and what is left of it goes back to the debit card.
    [24, 'Skylark Fares', 120, {}, refunded(today, 8_000, 8)],
    // The whole price was paid by then, so the whole refund goes back to the debit card.
    [61, 'Oakhollow', 96, {}, refunded(today, 2_400, 12)],
    [29, 'Panmate', 42.5, { product: 'payInOne' }, refunded(today, 4_250, 22)],
    [35, 'Slow Kettle', 27, { product: 'payInOne' }, refunded(today, 900, 30)],
    [13, 'Hollybush Market', 12.4, { product: 'payInOne', credit: 1_240 }],
    ...everySixthDay(19),
    // Without a signed agreement no purchase has a fee.
  ).map((purchase) => ({ ...purchase, fee: 0 })),
  approvals: [
    { id: 'A2', retailerName: 'Railwren', amount: 2_390 },
    { id: 'A3', retailerName: 'The Very Long Named Bookshop of Little Wimblesham', amount: 124_500 },
  ],
});
