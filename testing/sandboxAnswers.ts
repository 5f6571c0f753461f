import { issueAccessToken, openSession } from '@/sandbox/auth/sessions';
import type { createSandbox } from '@/sandbox/createSandbox';
import { findCustomer } from '@/sandbox/state';
import { timeOf } from '@/sandbox/time';
import { setBearer } from '@/session/http/bearer';
import type { GivenAnswers } from './backEndAnswers';

type Sandbox = ReturnType<typeof createSandbox>;

/** The local back end of a country answers. A call that is named beside this one keeps its given answer. */
export function answerFromSandbox(sandbox: Sandbox, country: 'gb' | 'us' = 'gb'): GivenAnswers {
  return {
    'other calls': async ({ method, path, query, headers, body, vault }) => {
      const host = `${country}.${vault ? 'vgs.' : ''}api`;
      const answer = await sandbox.handle({
        method,
        url: `http://localhost/${host}${path}?${new URLSearchParams(query)}`,
        headers,
        body: body === undefined ? undefined : JSON.stringify(body),
      });
      const data = typeof answer.body === 'string' ? JSON.parse(answer.body) : answer.body;
      return { status: answer.status, data };
    },
  };
}

/** The app's requests are a person's from now on, without the steps of a sign-in. */
export function signInAt(sandbox: Sandbox, email: string) {
  const customer = findCustomer(sandbox.state, email);
  if (!customer) throw new Error(`The local back end does not know ${email}`);
  const session = openSession(sandbox.state, customer.id);
  setBearer(issueAccessToken(sandbox.state, session, timeOf(new Date())));
  return { customer, session };
}
