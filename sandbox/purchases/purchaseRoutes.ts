import type { TransactionDetailsResponse } from '../../state/spend/purchaseDetails/types.ts';
import type { DeclinedPurchase } from '../../state/spend/purchasesList/types.ts';
import { changed, forCustomer } from '../auth/forCustomer.ts';
import { COUNTRIES } from '../countries.ts';
import { data, done, json, refuse } from '../http/answers.ts';
import { flag, oneOf, optional, readBody, record, text } from '../http/readBody.ts';
import { toMajor } from '../money.ts';
import { findShop } from '../retailers/catalogue.ts';
import { logoOf } from '../retailers/describeShop.ts';
import { describePurchase } from './describePurchase.ts';
import { findPurchase, replacePurchase } from './findPurchase.ts';
import { isPurchaseFilter, listOpen, listPurchases, listStatements, summariseDebt } from './history.ts';
import { isPaidInOne } from './purchase.ts';
import { describeProducts, describeSpend } from './spending.ts';
import { unlockPurchase } from './unlock.ts';

const FIRST_DAY = '1970';
const LAST_DAY = '9999';

export const purchaseRoutes = forCustomer({
  'GET /customer-api/v2/spend': (customer, { query, origin, now }) =>
    json(describeSpend(customer, now, origin, idIn(query, 'retailerId'))),

  'GET /customer-api/v1/customers/purchases/products': (customer, { query, now }) =>
    json({ products: describeProducts(customer, now, findShop(idIn(query, 'retailerId'))) }),

  'POST /customer-api/unlock-purchase': unlockPurchase,

  'GET /customer-api/v2/transactionhistory': (customer, { query, now }) => {
    const filter = query.get('filter') ?? 'ALL';
    if (!isPurchaseFilter(filter)) return refuse(400, 'invalid-request', `There is no filter ${filter}`);
    const from = query.get('transactionFrom') ?? FIRST_DAY;
    const to = query.get('transactionTo') ?? LAST_DAY;
    const [limit, page] = [Number(query.get('limit')), Number(query.get('page'))];
    return data(listPurchases(customer, { limit, page, filter, from, to }, now));
  },

  'GET /customer-api/transactions/upcoming': (customer, { now }) => json(listOpen(customer, now)),

  'GET /customer-api/transactiondetail': (customer, { now }) => data(summariseDebt(customer, now)),

  'GET /customer-api/transactiondetail/{id}': (customer, { params, origin, now }) => {
    const purchase = findPurchase(customer, params.id);
    const shop = findShop(purchase.retailerId);
    return data<TransactionDetailsResponse>({
      transaction: describePurchase(purchase, now),
      retailerLogo: shop && logoOf(shop, origin),
      paidInFullWithVarboNow: isPaidInOne(purchase.product),
      paidInFullWithRewards: purchase.credit === purchase.amount,
    });
  },

  'GET /loan-api/loan/{id}': (customer, { params, now }) =>
    data(describePurchase(findPurchase(customer, params.id), now)),

  /** Switches the collection of a purchase's instalments on, with a signature, or off. */
  'PATCH /customer-api/purchases/{id}': (customer, { params, body, now }) => {
    const purchase = findPurchase(customer, params.id);
    const { skipAutoDeduct, signature } = readBody(body, {
      skipAutoDeduct: flag,
      signature: optional(record({ agreementType: oneOf('US_CPA'), version: text })),
    });
    if (!skipAutoDeduct && !signature) refuse(400, 'not-signed', 'Please accept the terms of auto billing');
    const collectedSince = skipAutoDeduct ? undefined : now;
    return changed(replacePurchase(customer, { ...purchase, collectedSince }), done());
  },

  'GET /customer-api/v1/customers/purchases/declines': ({ declines, country }) =>
    json<DeclinedPurchase[]>(
      declines.map(({ id, amount, retailerName, reason, at }) => ({
        transactionId: id,
        transactionAmount: toMajor(amount),
        transactionCurrency: COUNTRIES[country].currency,
        retailerName,
        declineReason: reason,
        purchaseDate: at,
      })),
    ),

  'GET /customer-api/v1/annual-statement': (customer, { now }) => json(listStatements(customer, now)),
});

function idIn(query: URLSearchParams, name: string): number | undefined {
  const id = query.get(name);
  return id ? Number(id) : undefined;
}
