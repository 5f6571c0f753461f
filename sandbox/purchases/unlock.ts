import type { ProductCode, PurchaseUnlockChannel } from '../../shared/domain/purchase.ts';
import type { PurchaseUnlockResult } from '../../state/spend/unlock/types.ts';
import { hasSigned } from '../agreements/agreements.ts';
import { changed } from '../auth/forCustomer.ts';
import type { Customer, Unlock } from '../customers/customer.ts';
import { planOf } from '../customers/plans.ts';
import { data, refuse } from '../http/answers.ts';
import { flag, listOf, number, oneOf, optional, readBody, record, text } from '../http/readBody.ts';
import type { Call } from '../http/routes.ts';
import { findShop } from '../retailers/catalogue.ts';
import { addHours } from '../time.ts';
import { isPaidInOne } from './purchase.ts';
import { feeOf } from './spending.ts';

const CHANNELS = ['ONLINE', 'INSTORE'] satisfies PurchaseUnlockChannel[];
const UNLOCK_HOURS = 24;

const reference = (value: unknown): value is string =>
  typeof value === 'string' && /^[A-Za-z0-9]{32}$/.test(value);

/** Lets the card pay once. A new unlock takes the place of the last. */
export function unlockPurchase(customer: Customer, { body, now, origin }: Call) {
  const request = readBody(body, {
    rewardEnabled: flag,
    reference,
    varboNow: flag,
    purchaseUnlockChannel: oneOf(...CHANNELS),
    loanProductCode: optional(text),
    signatures: listOf(record({ agreementType: text, version: text })),
  });
  const { retailerId, departmentId } = readPlace(body);
  refuseWhoMayNotSpend(customer);
  const signedNow = request.signatures.map(({ agreementType }) => agreementType);
  const unlock: Unlock = {
    reference: request.reference,
    retailerId,
    departmentId,
    channel: request.purchaseUnlockChannel,
    product: productOf(customer, request.varboNow, request.loanProductCode),
    withRewards: request.rewardEnabled,
    // Only customers in the US choose whether their instalments are collected automatically.
    autoBilling: customer.country !== 'US' || signedNow.includes('US_CPA'),
    expiresAt: addHours(now, UNLOCK_HOURS),
  };
  refuseUnsigned(customer, unlock, signedNow);
  const result: PurchaseUnlockResult =
    retailerId && unlock.channel === 'ONLINE'
      ? { redirectUrl: `${origin}/site/shops/${retailerId}?purchase=${unlock.reference}` }
      : {};
  return changed({ ...visited(customer, retailerId), unlock }, data(result));
}

/** The request names a shop, or says that it is for any. */
function readPlace(body: unknown): Pick<Unlock, 'retailerId' | 'departmentId'> {
  const { unlockAnywhere } = readBody(body, { unlockAnywhere: optional(oneOf(true)) });
  if (unlockAnywhere) {
    readBody(body, { unlockType: oneOf(...CHANNELS) });
    return {};
  }
  const shape = { retailerId: number, departmentId: optional(number), retailerName: text };
  const { retailerId, departmentId } = readBody(body, shape);
  if (!findShop(retailerId)) refuse(404, 'unknown-retailer', 'We could not find this shop');
  return { retailerId, departmentId: departmentId ?? undefined };
}

function visited(customer: Customer, retailerId?: number): Customer {
  if (!retailerId) return customer;
  const others = customer.visitedRetailers.filter((id) => id !== retailerId);
  return { ...customer, visitedRetailers: [retailerId, ...others] };
}

function refuseWhoMayNotSpend(customer: Customer): void {
  // The app responds to each of these codes in a way of its own.
  const obstacles: [boolean, string, string][] = [
    [customer.accountSetupOngoing, 'customer-account-setup-ongoing', 'We are still setting up your account'],
    [!customer.emailVerified, 'customer-needs-email-verification', 'Please verify your email address'],
    [customer.identity.required, 'idv-required', 'Please verify your identity'],
    [!customer.debitCard, 'purchase-card-no-active-card-found', 'Please link a debit card'],
    [customer.creditLimit === 0, 'customer-not-eligible', 'You cannot shop with us at the moment'],
  ];
  for (const [isInTheWay, code, message] of obstacles) {
    if (isInTheWay) refuse(400, code, message);
  }
}

/** In the US each loan is signed for with its purchase. Elsewhere a fee needs the signed credit agreement. */
function refuseUnsigned(customer: Customer, unlock: Unlock, signedNow: string[]): void {
  const isSigned =
    customer.country === 'US'
      ? isPaidInOne(unlock.product) || signedNow.includes('US_LOAN_AGREEMENT')
      : feeOf(customer, unlock, findShop(unlock.retailerId)) === 0 ||
        hasSigned(customer, 'UK_RCA_INSTORE_FEES');
  if (!isSigned) refuse(400, 'not-signed', 'Please sign your credit agreement first');
}

function productOf(customer: Customer, isPaidNow: boolean, code?: string | null): ProductCode {
  const { loans } = planOf(customer.plan);
  if (isPaidNow) return 'payInOne';
  const asked = code === 'payIn4Over6w_legacy' ? loans[0] : loans.find((loan) => loan === code);
  return asked ?? refuse(400, 'unknown-product', 'This way to pay is not offered to you');
}
