import { changed, forCustomer } from '../auth/forCustomer.ts';
import type { Customer } from '../customers/customer.ts';
import { data, done, html, json, refuse } from '../http/answers.ts';
import { filled, oneOf, optional, readBody, text } from '../http/readBody.ts';
import type { Call, Routes } from '../http/routes.ts';
import { page, paragraphs } from '../pages/page.ts';
import { escapeText } from '../pictures/svg.ts';
import { issue } from '../state.ts';
import { addDays } from '../time.ts';
import { ACCESS_DAYS, changeConsent, connectBank, describeAccount } from './bankAccounts.ts';
import { describeInstitutions, INSTITUTIONS } from './institutions.ts';

const APP = 'com.payvarbo.app://';

export const bankRoutes = forCustomer({
  'GET /customer-api/openbanking/institutions': (_, { origin }) =>
    json({ institutions: describeInstitutions(origin) }),

  'POST /customer-api/openbanking/account-auth-request': askForConsent,
  'POST /customer-api/openbanking/callback': acceptConsent,

  /** For the bank-linking SDK of the US, which brings back a token of its own. */
  'POST /customer-api/openbanking/link': (_, { state, body }) => {
    const { redirectUri, androidPackageName } = readBody(body, {
      redirectUri: optional(filled),
      androidPackageName: optional(oneOf('com.payvarbo.app')),
    });
    if (!redirectUri && !androidPackageName) refuse(400, 'invalid-request', 'The request lacks a way back');
    return data({ openBankingLinkToken: issue(state, 'bank link') });
  },
  'POST /customer-api/openbanking/token': (customer, { body, now }) => {
    readBody(body, { token: filled });
    return changed(connectBank(customer, 'harbour-mutual', now), done());
  },

  'GET /customer-api/openbanking/connected-accounts': ({ bankAccounts }, { vault, origin, now }) => {
    if (!vault) refuse(403, 'vault-only', 'Account numbers travel through the card-data vault only');
    return json({ accounts: bankAccounts.map((account) => describeAccount(account, origin, now)) });
  },

  'POST /customer-api/openbanking/reconfirmation': (customer, { body, now, origin }) => {
    const { consentId } = readBody(body, { consentId: filled });
    const { confirmsAtBank } = findConsent(customer, consentId);
    const confirmed = changeConsent(customer, consentId, {
      status: 'Active',
      accessEndsAt: addDays(now, ACCESS_DAYS),
    });
    const authorisationUrl = confirmsAtBank ? `${origin}/bank/confirmation` : undefined;
    return changed(confirmed, json({ authorisationUrl, expirationDays: ACCESS_DAYS }));
  },

  'PUT /customer-api/openbanking/revoke-consent': (customer, { body }) => {
    const { consentId } = readBody(body, { consentId: filled });
    findConsent(customer, consentId);
    return changed(
      changeConsent(customer, consentId, { status: 'Revoked' }),
      json({ deleteConsentStatus: 'SUCCESS' }),
    );
  },

  'PUT /customer-api/open_banking/viewed': (customer) => changed({ ...customer, bankNewsSeen: true }, done()),
});

const findConsent = ({ bankAccounts }: Customer, id: string) =>
  bankAccounts.find(({ consentId }) => consentId === id) ??
  refuse(404, 'unknown-consent', 'We could not find this account');

function askForConsent(customer: Customer, { state, body, origin, headers }: Call) {
  const { institutionId } = readBody(body, { institutionId: oneOf(...Object.keys(INSTITUTIONS)) });
  const token = issue(state, 'bank consent');
  // Only a browser names where it comes from. It cannot follow a link into an installed app.
  const returnTo = headers.origin ? `${headers.origin}/` : APP;
  state.consents.push({ token, customerId: customer.id, institutionId, returnTo });
  return json({ authorisationUrl: `${origin}/bank/consents/${token}` });
}

const uuidOf = (customerId: number): string => `user-${customerId}`;

function acceptConsent(customer: Customer, { state, body, now }: Call) {
  const { consentToken, userUuid } = readBody(body, {
    consentToken: optional(text),
    userUuid: optional(text),
    institution: optional(text),
  });
  const consent = state.consents.find(({ token }) => token === consentToken);
  if (!consent || consent.customerId !== customer.id || userUuid !== uuidOf(customer.id)) {
    return refuse(403, 'no-consent', 'Your bank did not give us access');
  }
  state.consents = state.consents.filter((each) => each !== consent);
  return changed(connectBank(customer, consent.institutionId, now), done());
}

/** The pages on which a customer's bank asks. */
export const consentRoutes: Routes = {
  'GET /bank/confirmation': () =>
    html(page('Access confirmed', paragraphs('You can go back to the app.'), 'Your bank')),

  'GET /bank/consents/{token}': ({ state, params }) => {
    const consent = state.consents.find(({ token }) => token === params.token);
    if (!consent) return html(page('This request is over', '', 'Your bank'));
    const { token, customerId, institutionId, returnTo } = consent;
    const back = `${returnTo}yapily?user-uuid=${uuidOf(customerId)}&institution=${institutionId}`;
    return html(
      page(
        'Share your account with Varbo?',
        `${paragraphs('Varbo asks to see your balance and your payments for 90 days. It cannot move money.')}
        <div class="actions"><a class="button" href="${escapeText(`${back}&consent=${token}`)}">Allow</a><a class="button quiet" href="${escapeText(back)}">Do not allow</a></div>`,
        INSTITUTIONS[institutionId],
      ),
    );
  },
};
