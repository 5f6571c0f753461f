import { takeToken } from '../auth/oneTimeTokens.ts';
import { done, exactJson, html, json } from '../http/answers.ts';
import { filled, oneOf, readBody } from '../http/readBody.ts';
import type { Routes } from '../http/routes.ts';
import { sendPasswordLink } from '../messages.ts';
import { drawInbox } from '../pages/inbox.ts';
import { page } from '../pages/page.ts';
import { findCustomer } from '../state.ts';

const PASSWORD_FORM = `
  <form id="form">
    <label>New password <input type="password" name="password" minlength="8" required autocomplete="new-password"></label>
    <button>Save</button>
  </form>
  <script>
    document.getElementById('form').onsubmit = async (event) => {
      event.preventDefault();
      const body = JSON.stringify({ password: event.target.password.value });
      const headers = { 'content-type': 'application/json' };
      const answer = await fetch(location.href, { method: 'POST', headers, body });
      const text = answer.ok ? 'Your password is changed. You can log in now.' : 'This link was used already.';
      event.target.replaceWith(text);
    };
  </script>`;

/** What other companies do for the app. */
export const companyRoutes: Routes = {
  'POST /acquisition/{country}/main/acquisition-api/tracking/': ({ body }) => {
    readBody(body, {
      emailId: filled,
      event: oneOf('APP_INSTALLED'),
      country: oneOf('GB', 'US'),
      tracking: filled,
    });
    return done();
  },

  /** Gives nothing away about who has an account. */
  'POST /identity/{country}/dbconnections/change_password': ({ state, body }) => {
    const { email } = readBody(body, { email: filled, client_id: filled, connection: filled });
    const customer = findCustomer(state, email);
    if (customer) sendPasswordLink(state, customer);
    return json("We've just sent you an email to reset your password.");
  },

  'GET /identity/passwords/{token}': () => html(page('Choose a new password', PASSWORD_FORM)),
  'POST /identity/passwords/{token}': ({ state, params, body }) => {
    const { password } = readBody(body, { password: filled });
    const { customerId } = takeToken(state, params.token, ['reset password']);
    const customer = state.customers[customerId];
    if (customer) state.customers[customerId] = { ...customer, password };
    return done();
  },

  'GET /mail/{address}': ({ state, params }) =>
    html(drawInbox(state.messages.filter(({ to }) => to === params.address).reverse())),

  // The status page has two forms: a test server's and the published one.
  'GET /status/stage/incidents/unresolved': ({ state }) => exactJson(state.statusPage.incidents),
  'GET /status/stage/incidents/scheduled': ({ state }) => exactJson(state.statusPage.maintenances),
  'GET /status/{pageId}/api/v2/incidents/unresolved.json': ({ state }) =>
    exactJson({ incidents: state.statusPage.incidents }),
  'GET /status/{pageId}/api/v2/scheduled-maintenances.json': ({ state }) =>
    exactJson({ scheduled_maintenances: state.statusPage.maintenances }),
};
