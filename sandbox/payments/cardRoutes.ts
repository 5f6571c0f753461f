import type {
  RegeneratedCard,
  DebitCard as SentDebitCard,
  VirtualCard,
} from '../../shared/domain/customerRecords.ts';
import type { ThreeDsResponse } from '../../state/spend/payNow/types.ts';
import { changed, forCustomer } from '../auth/forCustomer.ts';
import type { Address, Customer, DebitCard } from '../customers/customer.ts';
import { data, json, refuse } from '../http/answers.ts';
import { filled, flag, optional, readBody, record, text } from '../http/readBody.ts';
import type { Call } from '../http/routes.ts';
import { issue } from '../state.ts';
import { askBank, carryOut, endDeviceCheck } from './bankChecks.ts';
import { findTestCard } from './testCards.ts';

const LINKED = { status: 201 } satisfies ThreeDsResponse;

/** The Varbo card, and the debit card that pays for it. */
export const cardRoutes = forCustomer({
  /** A customer without a debit card gets null, not an error: the app asks before it knows whether there is one. */
  'GET /customer-api/card-detail': ({ debitCard }) => data(debitCard && describeDebitCard(debitCard)),

  'GET /customer-api/cards/3ds/enrolled': ({ debitCard }) => json({ enrolled: debitCard?.enrolled === true }),

  'POST /customer-api/v2/cards/save': saveCard,

  'POST /customer-api/v2/cards/save/device-verify': (customer, call) => {
    const { threeDSReference } = readBody(call.body, { threeDSReference: filled });
    return endDeviceCheck(call, customer, threeDSReference, LINKED);
  },

  'GET /customer-api/virtualcarddetail': (customer, { origin }) =>
    data<VirtualCard>({
      ...describeCard(customer),
      cardValid: true,
      image: `${origin}/gb.assets/cards/varbo.svg`,
    }),

  'GET /customer-api/virtualcarddetail/cardsecret/totp': (_, { state }) =>
    data({ cardSecret: issue(state, 'card secret') }),

  'POST /customer-api/re-generate-card': (customer, call) => {
    refuseOutsideVault(call);
    const asked = readBody(call.body, { PAN: filled, cardExpDate: filled, publicToken: optional(text) });
    const { PAN, cardExpDate, publicToken } = describeCard(customer);
    const isOwn =
      asked.PAN === PAN &&
      asked.cardExpDate === cardExpDate &&
      (asked.publicToken ?? undefined) === publicToken;
    if (!isOwn) refuse(403, 'unknown-card', 'This is not your card');
    return data<RegeneratedCard>({
      PAN: numberOf(customer),
      CVV: String(100 + (customer.id % 900)),
      cardExpDate: expiryOf(customer),
    });
  },
});

function saveCard(customer: Customer, call: Call) {
  refuseOutsideVault(call);
  const request = readBody(call.body, {
    nameOnCard: filled,
    cardNumber: filled,
    cardExpDate: filled,
    cardCvvNumber: filled,
    differentAddress: flag,
    billingAddress: record({ addressLine1: text, city: text, postalCode: text, countryCode: filled }),
    additionalInfo: record({ browserInfo: record({}) }),
  });
  const number = request.cardNumber.replace(/\D/g, '');
  const { bank = 'accepts', rejection } = findTestCard(number) ?? {};
  if (rejection) return json<ThreeDsResponse>({ status: 'REJECTED', code: rejection });
  const card: DebitCard = {
    type: number.startsWith('5') ? 'mastercard' : 'visa',
    lastFour: number.slice(-4),
    expiry: request.cardExpDate.replace(/\D/g, '').replace(/^(\d\d)\d*(\d\d)$/, '$1$2'),
    name: request.nameOnCard,
    postalCode: checkAddress(request.differentAddress ? request.billingAddress : customer.address),
    linkedAt: call.now,
    bank,
    enrolled: true,
  };
  const question = askBank(customer, bank, { card }, call);
  return question ? json(question) : changed(carryOut(customer, { card }, call.now), json(LINKED));
}

/** Refuses a billing address with gaps. Only the postcode is kept. */
function checkAddress({ addressLine1, city, postalCode }: Omit<Address, 'addressLine2'>): string {
  if (!addressLine1 || !city || !postalCode)
    refuse(400, 'no-address', 'Please enter the address of your card');
  return postalCode;
}

const describeDebitCard = ({ type, lastFour, expiry, name, postalCode }: DebitCard): SentDebitCard => ({
  cardType: type,
  cardNumber: `************${lastFour}`,
  cardExpDate: expiry,
  nameOnCard: name,
  postalCode,
});

/** What the app is told about the Varbo card. To get the full number, it has to send these details back. */
const describeCard = (customer: Customer) => ({
  PAN: `XXXXXXXXXXXX${numberOf(customer).slice(-4)}`,
  cardExpDate: expiryOf(customer),
  publicToken: customer.emailVerified ? `card-${customer.id}` : undefined,
});

export const numberOf = ({ id }: Customer): string => `539012${String(id).padStart(10, '0')}`;

/** Five years after the customer joined. */
const expiryOf = ({ registeredAt }: Customer): string =>
  `${registeredAt.slice(5, 7)}/${Number(registeredAt.slice(2, 4)) + 5}`;

function refuseOutsideVault({ vault }: Call): void {
  if (!vault) refuse(403, 'vault-only', 'Card data travels through the card-data vault only');
}
