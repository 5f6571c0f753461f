import { hasSigned } from '../agreements/agreements.ts';
import { changed, forCustomer } from '../auth/forCustomer.ts';
import type { Customer } from '../customers/customer.ts';
import { data, json, Refusal } from '../http/answers.ts';
import { filled, flag, listOf, oneOf, readBody } from '../http/readBody.ts';
import { toMajor } from '../money.ts';
import type { Time } from '../time.ts';
import { findPurchase, replacePurchase } from './findPurchase.ts';
import { canSnooze, snooze } from './purchase.ts';

/** What it costs to snooze a whole purchase. Snoozing a single payment is free. */
const FEE = 200;

export const snoozeRoutes = forCustomer({
  'GET /customer-api/v3/loans/prior-snooze-config': (customer) =>
    json({ snoozeEnabled: true, fee: toMajor(FEE), rcaSigned: hasSigned(customer, 'UK_RCA_INSTORE_FEES') }),

  'GET /customer-api/v3/loans/{id}/snooze-allowed': (customer, { params, now }) =>
    json(isSnoozeAllowed(customer, params.id, now)),

  'POST /customer-api/v3/loans/snooze-allowed': (customer, { body, now }) => {
    const { purchases } = readBody(body, { purchases: listOf(filled) });
    return json({
      purchases: purchases.map((id) => ({
        purchaseId: id,
        snoozeAllowed: isSnoozeAllowed(customer, id, now),
      })),
    });
  },

  'POST /customer-api/v3/loans/instalments/snooze': (customer, { body, now }) => {
    const { entireLoan, issuerTransactionReference } = readBody(body, {
      entireLoan: flag,
      issuerTransactionReference: filled,
      rcaAgreementType: oneOf('UK_RCA_INSTORE_FEES'),
    });
    return snoozePurchase(customer, issuerTransactionReference, entireLoan, now);
  },

  'POST /customer-api/v2/loans/{id}/instalments/snooze': (customer, { params, body, now }) =>
    snoozePurchase(customer, params.id, readBody(body, { entireLoan: flag }).entireLoan, now),
});

/** Only customers who have signed the credit agreement may snooze. */
const isSnoozeAllowed = (customer: Customer, id: string | undefined, now: Time): boolean =>
  hasSigned(customer, 'UK_RCA_INSTORE_FEES') && canSnooze(findPurchase(customer, id), now);

function snoozePurchase(customer: Customer, id: string | undefined, entireLoan: boolean, now: Time) {
  const purchase = findPurchase(customer, id);
  if (!hasSigned(customer, 'UK_RCA_INSTORE_FEES'))
    refuseSnooze('E1001', 'Please sign your credit agreement first');
  if (!canSnooze(purchase, now)) refuseSnooze('E1002', 'This purchase cannot be snoozed');
  if (entireLoan && customer.debitCard?.bank === 'refuses') {
    refuseSnooze('E1015', 'Your bank did not pay the snooze fee');
  }
  const fee = purchase.fee + (entireLoan ? FEE : 0);
  return changed(replacePurchase(customer, { ...snooze(purchase, entireLoan), fee }), data({}));
}

/** The calls for snoozing have their error at the top level of the body, not in `error`. */
function refuseSnooze(code: string, description: string): never {
  throw new Refusal(json({ code, description }, 400), description);
}
