import { AxiosError } from 'axios';
import { setBearer } from '@/api/bearer';
import { issueAccessToken, openSession } from '@/sandbox/auth/sessions';
import { COUNTRIES, type HostCountry } from '@/sandbox/countries';
import { createSandbox, isServed } from '@/sandbox/createSandbox';
import { LostAnswer } from '@/sandbox/http/faults';
import { findCustomer } from '@/sandbox/state';
import { addHours, timeOf } from '@/sandbox/time';
import type { GivenAnswers } from './backEndAnswers';

type Sandbox = ReturnType<typeof createSandbox>;

/** The local back end of a country answers all calls to which a test gives no answer of its own. */
export function answerFromSandbox(sandbox: Sandbox, country: HostCountry = 'GB'): GivenAnswers {
  return {
    'other calls': async ({ method, path, query, headers, body, vault }) => {
      // A call that names no host goes to the country's.
      const host = isServed(path) ? '' : `/${country.toLowerCase()}.${vault ? 'vgs.' : ''}api`;
      const answer = await sandbox
        .handle({
          method,
          url: `http://localhost${host}${path}?${new URLSearchParams(query)}`,
          headers,
          body: body === undefined ? undefined : JSON.stringify(body),
        })
        .catch((error) => {
          throw error instanceof LostAnswer ? new AxiosError(error.message, AxiosError.ERR_NETWORK) : error;
        });
      const data = typeof answer.body === 'string' ? JSON.parse(answer.body) : answer.body;
      return { status: answer.status, data };
    },
  };
}

/**
 * Signs a person of the local back end in at once, without the steps of a sign-in. The result can be handed on to
 * `startSagas`.
 */
export function signInAs(email: string) {
  const sandbox = createSandbox({ now: () => new Date() });
  const customer = findCustomer(sandbox.state, email);
  if (!customer) throw new Error(`The local back end does not know ${email}`);
  const now = timeOf(new Date());
  const session = openSession(sandbox.state, customer.id);
  const accessToken = issueAccessToken(sandbox.state, session, now);
  setBearer(accessToken);
  const { host, numericCode } = COUNTRIES[customer.country];
  return {
    sandbox,
    customer,
    session,
    state: { app: { country: numericCode }, auth: { token: { accessToken, expiresAt: addHours(now, 1) } } },
    answers: answerFromSandbox(sandbox, host),
  };
}
