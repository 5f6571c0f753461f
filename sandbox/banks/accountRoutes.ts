import { changed, forCustomer } from '../auth/forCustomer.ts';
import type { Customer } from '../customers/customer.ts';
import { type Answer, done, html, json, refuse } from '../http/answers.ts';
import { filled, flag, readBody } from '../http/readBody.ts';
import type { Call, Routes } from '../http/routes.ts';
import { page, paragraphs } from '../pages/page.ts';
import { issue } from '../state.ts';
import { ACCESS_DAYS, changeConsent, describeAccount, renewConsent } from './bankAccounts.ts';

/** The bank accounts that a customer has connected. */
export const accountRoutes = forCustomer({
  'GET /customer-api/openbanking/connected-accounts': ({ bankAccounts }, { vault, origin, now }) => {
    if (!vault) refuse(403, 'vault-only', 'Account numbers travel through the card-data vault only');
    return json({ accounts: bankAccounts.map((account) => describeAccount(account, origin, now)) });
  },
  'POST /customer-api/openbanking/reconfirmation': renew,
  'PUT /customer-api/openbanking/revoke-consent': (customer, { body }) => {
    const { consentId } = findAccount(customer, body);
    return changed(
      changeConsent(customer, consentId, { status: 'Revoked' }),
      json({ deleteConsentStatus: 'SUCCESS' }),
    );
  },
});

function findAccount({ bankAccounts }: Customer, body: unknown) {
  const { consentId: wanted } = readBody(body, { consentId: filled });
  const account = bankAccounts.find(({ consentId }) => consentId === wanted);
  return account ?? refuse(404, 'unknown-consent', 'We could not find this account');
}

/** Renews the access to an account. If the bank wants to ask the customer first, the answer is a link to its page. */
function renew(customer: Customer, { state, body, now, origin }: Call) {
  const { consentId, confirmsAtBank } = findAccount(customer, body);
  if (!confirmsAtBank) {
    return changed(renewConsent(customer, consentId, now), json({ expirationDays: ACCESS_DAYS }));
  }
  const token = issue(state, 'renewal');
  state.renewals.push({ token, customerId: customer.id, consentId });
  return json({ authorisationUrl: `${origin}/bank/renewals/${token}` });
}

const QUESTION = `${paragraphs('Varbo asks to see your balance and your payments for 90 more days. It cannot move money.')}
  <div class="actions"><button onclick="answer(true)">Allow</button><button class="quiet" onclick="answer(false)">Do not allow</button></div>
  <p role="alert" id="trouble"></p>
  <script>
    async function answer(agreed) {
      const request = { method: 'POST', headers: { 'content-type': 'application/json' }, body: JSON.stringify({ agreed }) };
      const outcome = await fetch(location.href, request).catch(() => undefined);
      if (!outcome?.ok) {
        document.getElementById('trouble').textContent = 'That did not work. Please try again.';
        return;
      }
      document.querySelector('h1').textContent = agreed ? 'Access renewed' : 'Access not renewed';
      document.querySelector('p').textContent = 'You can go back to the Varbo app.';
      document.querySelector('.actions').innerHTML = '<button onclick="window.close()">Close this page</button>';
    }
  </script>`;

/** The bank's page that asks the customer whether Varbo may keep its access to their account. */
export const renewalPages: Routes = {
  'GET /bank/renewals/{token}': ({ state, params }) => {
    const isOpen = state.renewals.some(({ token }) => token === params.token);
    return html(
      isOpen
        ? page('Renew Varbo’s access?', QUESTION, 'Your bank')
        : page('This request is over', '', 'Your bank'),
    );
  },
  'POST /bank/renewals/{token}': answerRenewal,
};

function answerRenewal({ state, params, body, now }: Call): Answer {
  const { agreed } = readBody(body, { agreed: flag });
  const renewal = state.renewals.find(({ token }) => token === params.token);
  const customer = renewal && state.customers[renewal.customerId];
  if (!renewal || !customer) return refuse(404, 'unknown-renewal', 'This request is over');
  state.renewals = state.renewals.filter((each) => each !== renewal);
  if (agreed) state.customers[customer.id] = renewConsent(customer, renewal.consentId, now);
  return done();
}
