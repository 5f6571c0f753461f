import { changed, forCustomer } from '../auth/forCustomer.ts';
import type { Customer } from '../customers/customer.ts';
import { data, done, json, refuse } from '../http/answers.ts';
import { filled, oneOf, optional, readBody } from '../http/readBody.ts';
import type { Call, Routes } from '../http/routes.ts';
import { type BankLink, issue, type SandboxState } from '../state.ts';
import { connectBank } from './bankAccounts.ts';
import { bankLogoOf, INSTITUTIONS } from './institutions.ts';

/** The banks that can be linked in the US. Linking the last one doesn't raise the credit limit. */
const US_BANKS = [
  'alderman-bank',
  'bridgewater-savings',
  'harbour-mutual',
  'wellspring-bank',
  'tallyho-money',
];

/** Links a US customer's bank: `link` gives the token to start with, `token` takes the one that the bank gave. */
export const linkingRoutes = forCustomer({
  'POST /customer-api/openbanking/link': (customer, { state, body }) => {
    const { redirectUri, androidPackageName } = readBody(body, {
      redirectUri: optional(filled),
      androidPackageName: optional(oneOf('com.payvarbo.app')),
    });
    if (!redirectUri && !androidPackageName) refuse(400, 'invalid-request', 'The request lacks a way back');
    const linkToken = issue(state, 'bank link');
    state.bankLinks.push({ linkToken, customerId: customer.id });
    return data({ openBankingLinkToken: linkToken });
  },
  'POST /customer-api/openbanking/token': takePublicToken,
});

/** Links the bank. Its token works only once, and only for the customer who started. */
function takePublicToken(customer: Customer, { state, body, now }: Call) {
  const { token } = readBody(body, { token: filled });
  const link = state.bankLinks.find(({ publicToken }) => publicToken === token);
  if (!link?.institutionId || link.customerId !== customer.id) {
    return refuse(400, 'invalid-public-token', 'We could not link your bank account');
  }
  state.bankLinks = state.bankLinks.filter((each) => each !== link);
  return changed(connectBank(customer, link.institutionId, now), done());
}

/** The calls that the bank-linking SDK makes to its own company. */
export const linkingCompanyRoutes: Routes = {
  'GET /bank/links/{linkToken}': ({ state, params, origin }) => {
    findLink(state, params.linkToken);
    const banks = US_BANKS.map((id) => ({ id, name: INSTITUTIONS[id], logo: bankLogoOf(id, origin) }));
    return json({ banks });
  },

  /** Accepts any login. A user name in the form of an error code, such as "BANK_DOWN", fails with that code. */
  'POST /bank/links/{linkToken}': ({ state, params, body }) => {
    findLink(state, params.linkToken);
    const { bankId, userId } = readBody(body, {
      bankId: oneOf(...US_BANKS),
      userId: filled,
      password: filled,
    });
    if (/^[A-Z]+(_[A-Z]+)+$/.test(userId)) refuse(400, userId, 'This bank can’t be linked right now.');
    return json({ publicToken: signInAtBank(state, params.linkToken, bankId) });
  },
};

/** Gives the token that the bank is linked with. */
export function signInAtBank(state: SandboxState, linkToken: string | undefined, institutionId: string) {
  const publicToken = issue(state, 'linked bank');
  Object.assign(findLink(state, linkToken), { institutionId, publicToken });
  return publicToken;
}

/** Finds a link that was started. Once its bank is connected, its token no longer works. */
const findLink = ({ bankLinks }: SandboxState, token: string | undefined): BankLink =>
  bankLinks.find(({ linkToken }) => linkToken === token) ??
  refuse(400, 'INVALID_LINK_TOKEN', 'This link to your bank is over. Please start again.');
