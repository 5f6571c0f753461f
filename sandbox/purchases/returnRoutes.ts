import { changed, forCustomer } from '../auth/forCustomer.ts';
import { COUNTRIES } from '../countries.ts';
import type { Customer, Return } from '../customers/customer.ts';
import { data, refuse } from '../http/answers.ts';
import { filled, listOf, readBody, record } from '../http/readBody.ts';
import { toMajor } from '../money.ts';
import type { Time } from '../time.ts';
import { findPurchase, replacePurchase } from './findPurchase.ts';
import { type Purchase, refund } from './purchase.ts';

/** Refunds that came without saying what for. The customer matches them with purchases. */
export const returnRoutes = forCustomer({
  'GET /customer-api/returns': (customer) => {
    const { currency } = COUNTRIES[customer.country];
    return data({
      returns: customer.returns.map((given) => ({
        transactionId: given.id,
        retailer: given.retailerName,
        amount: toMajor(given.amount),
        currency,
        date: given.at,
        matches: customer.purchases
          .filter((purchase) => couldBe(purchase, given))
          .sort((a, b) => Number(isSameShop(b, given)) - Number(isSameShop(a, given)))
          .map(({ id, retailerName, amount, madeAt }) => ({
            transactionId: id,
            retailer: retailerName ?? 'Varbo Anywhere',
            amount: toMajor(amount),
            currency,
            date: madeAt,
          })),
      })),
    });
  },

  'POST /customer-api/returns': (customer, { body, now }) => {
    const pair = record({ purchaseTransactionId: filled, returnTransactionId: filled });
    const { matchReturns } = readBody(body, { matchReturns: listOf(pair) });
    const matched = matchReturns.reduce(
      (current, { purchaseTransactionId, returnTransactionId }) =>
        match(current, purchaseTransactionId, returnTransactionId, now),
      customer,
    );
    return changed(matched, data({}));
  },
});

/** Whether a refund may belong to a purchase, which has to be older, at least as expensive and not refunded yet. */
const couldBe = ({ refunds, amount, madeAt }: Purchase, given: Return): boolean =>
  refunds.length === 0 && amount >= given.amount && madeAt < given.at;

const isSameShop = ({ retailerName }: Purchase, given: Return): boolean =>
  retailerName === given.retailerName;

function match(customer: Customer, purchaseId: string, returnId: string, now: Time): Customer {
  const given = customer.returns.find(({ id }) => id === returnId);
  const purchase = findPurchase(customer, purchaseId);
  if (!given || !couldBe(purchase, given)) {
    return refuse(400, 'no-match', 'This refund does not belong to that purchase');
  }
  return {
    ...replacePurchase(customer, refund(purchase, given.amount, now)),
    returns: customer.returns.filter((each) => each !== given),
  };
}
