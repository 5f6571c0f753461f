import type { ThreeDsResponse } from '../../state/spend/payNow/types.ts';
import { changed, forCustomer } from '../auth/forCustomer.ts';
import type { Customer } from '../customers/customer.ts';
import { data, json, refuse } from '../http/answers.ts';
import {
  type Check,
  filled,
  flag,
  listOf,
  number,
  oneOf,
  optional,
  readBody,
  record,
} from '../http/readBody.ts';
import type { Call } from '../http/routes.ts';
import { type Pennies, sum, toPennies } from '../money.ts';
import { leftOf, openInstalments, owing, type Purchase } from '../purchases/purchase.ts';
import type { Payment } from '../state.ts';
import { askBank, carryOut, endDeviceCheck, OUTCOMES } from './bankChecks.ts';

/** A request to pay names the amount as text with two decimals. */
const money: Check<string> = (value): value is string =>
  typeof value === 'string' && /^\d+\.\d\d$/.test(value);

/** A payment that the customer has approved in the phone's wallet. */
const walletPayment = record({ token: record({ paymentData: record({}), transactionIdentifier: filled }) });

const onePayment = { customerLedgerId: filled, paymentAmount: money, source: optional(oneOf('CUSTOM')) };

export const paymentRoutes = forCustomer({
  'POST /customer-api/pay-now': (customer, { body, now }) => {
    const payments = [readPayment(customer, body)];
    if (customer.debitCard?.bank === 'refuses')
      refuse(400, 'D102', 'There is not enough money in your account');
    return changed(carryOut(customer, { payments }, now), data({}));
  },

  'POST /customer-api/v3/pay-now': (customer, call) => {
    readBody(call.body, { browserInfo: record({}) });
    return take(customer, [readPayment(customer, call.body)], call);
  },

  'POST /customer-api/payment-service/v1/multi-pay': (customer, call) => {
    const { paymentAmount, customerLedgers } = readBody(call.body, {
      paymentAmount: money,
      customerLedgers: listOf(record({ ledgerId: filled, instalmentsToPay: number })),
      browserInfo: record({}),
    });
    const payments = customerLedgers.map(({ ledgerId, instalmentsToPay }): Payment => {
      const purchase = findByLedger(customer, ledgerId);
      const next = openInstalments(purchase).slice(0, instalmentsToPay);
      return { purchaseId: purchase.id, amount: sum(next.map(leftOf)) };
    });
    const total = sum(payments.map(({ amount }) => amount));
    if (total !== toPennies(paymentAmount))
      refuse(400, 'invalid-amount', 'These instalments come to another sum');
    return take(customer, payments, call);
  },

  'POST /customer-api/payment-service/v1/pay-now/three-ds/device-verify': (customer, call) => {
    const { threeDSReference } = readBody(call.body, { saleReference: filled, threeDSReference: filled });
    return endDeviceCheck(call, customer, threeDSReference, OUTCOMES.payments.success);
  },
});

/** Takes the money from the debit card, whose bank may ask first, or from the wallet, where it is approved already. */
function take(customer: Customer, payments: Payment[], call: Call) {
  const { cvvToken, eWalletDto } = readBody(call.body, {
    cvvToken: optional(filled),
    eWalletDto: optional(
      record({ ewallet: flag, ewalletType: oneOf('applepay'), ewalletPaymentObj: walletPayment }),
    ),
  });
  if (call.vault && !cvvToken && !eWalletDto)
    refuse(400, 'no-code', 'The security code of the card is missing');
  const { bank = 'refuses' } = eWalletDto ? { bank: 'accepts' as const } : (customer.debitCard ?? {});
  const { success, failure } = OUTCOMES.payments;
  if (bank === 'refuses') return json<ThreeDsResponse>(failure);
  const question = askBank(customer, bank, { payments }, call);
  return question ? json(question) : changed(carryOut(customer, { payments }, call.now), json(success));
}

function readPayment(customer: Customer, body: unknown): Payment {
  const { customerLedgerId, paymentAmount } = readBody(body, onePayment);
  const purchase = findByLedger(customer, customerLedgerId);
  const amount: Pennies = toPennies(paymentAmount);
  if (amount === 0 || amount > owing(purchase)) refuse(400, 'invalid-amount', 'That is more than you owe');
  return { purchaseId: purchase.id, amount };
}

const findByLedger = ({ purchases }: Customer, ledgerId: string): Purchase =>
  purchases.find((purchase) => purchase.ledgerId === ledgerId) ??
  refuse(404, 'unknown-purchase', 'We could not find this purchase');
