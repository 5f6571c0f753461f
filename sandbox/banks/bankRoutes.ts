import { changed, forCustomer } from '../auth/forCustomer.ts';
import type { Customer } from '../customers/customer.ts';
import { done, json, refuse } from '../http/answers.ts';
import { oneOf, optional, readBody, text } from '../http/readBody.ts';
import type { Call } from '../http/routes.ts';
import { issue } from '../state.ts';
import { connectBank } from './bankAccounts.ts';
import { APP, uuidOf } from './consentPages.ts';
import { describeInstitutions, INSTITUTIONS } from './institutions.ts';

export const bankRoutes = forCustomer({
  'GET /customer-api/openbanking/institutions': (_, { origin }) =>
    json({ institutions: describeInstitutions(origin) }),

  'POST /customer-api/openbanking/account-auth-request': askForConsent,
  'POST /customer-api/openbanking/callback': acceptConsent,

  'PUT /customer-api/open_banking/viewed': (customer) => changed({ ...customer, bankNewsSeen: true }, done()),
});

function askForConsent(customer: Customer, { state, body, origin, headers }: Call) {
  const { institutionId } = readBody(body, { institutionId: oneOf(...Object.keys(INSTITUTIONS)) });
  const token = issue(state, 'bank consent');
  // Only browsers send the address of the app's page, and the bank's page then leads back there. On a phone it opens
  // the installed app.
  const page = headers.origin ?? headers.referer;
  const returnTo = page ? `${new URL(page).origin}/` : APP;
  state.consents.push({ token, customerId: customer.id, institutionId, returnTo });
  return json({ authorisationUrl: `${origin}/bank/consents/${token}` });
}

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
