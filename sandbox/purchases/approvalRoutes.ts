import type { PendingPurchaseChallenge } from '../../state/spend/approvals/types.ts';
import { changed, forCustomer } from '../auth/forCustomer.ts';
import { COUNTRIES } from '../countries.ts';
import { done, json, refuse } from '../http/answers.ts';
import { filled, flag, readBody } from '../http/readBody.ts';
import { toMajor } from '../money.ts';
import { numbered } from './cardPayment.ts';
import { buy } from './purchase.ts';

/** Card purchases that go through only once the customer has said yes in the app. */
export const approvalRoutes = forCustomer({
  'GET /customer-api/3ds/pending-actions': ({ approvals, country }) =>
    json<PendingPurchaseChallenge[]>(
      approvals.map(({ id, retailerName, amount }) => ({
        secure3DActionId: id,
        merchantName: retailerName,
        transactionAmount: toMajor(amount).toFixed(2),
        transactionCurrency: COUNTRIES[country].currency,
      })),
    ),

  'POST /customer-api/3ds/customer-decisions': (customer, { body, now }) => {
    const { secure3DActionId, approved } = readBody(body, { secure3DActionId: filled, approved: flag });
    const approval = customer.approvals.find(({ id }) => id === secure3DActionId);
    if (!approval) return refuse(404, 'unknown-action', 'This purchase is no longer waiting for you');
    const approvals = customer.approvals.filter((each) => each !== approval);
    if (!approved) return changed({ ...customer, approvals }, done());
    const purchase = buy({
      ...numbered(customer),
      retailerName: approval.retailerName,
      amount: approval.amount,
      credit: 0,
      fee: 0,
      currency: COUNTRIES[customer.country].currency,
      product: 'payInOne',
      madeAt: now,
    });
    return changed({ ...customer, approvals, purchases: [...customer.purchases, purchase] }, done());
  },
});
