import { createHmac } from 'node:crypto';
import settings from '../../settings/local.json' with { type: 'json' };
import { createSandbox } from '../createSandbox.ts';
import { ONE_TIME_CODE } from '../messages.ts';
import { PASSWORD } from '../people/people.ts';

interface Options {
  body?: unknown;
  headers?: Record<string, string>;
}

const HOSTS = { GB: 'gb.api-eu-ew1-prod.', US: 'us.api-na-ue1-prod.' };

/** Talks to a back end as the app on somebody's phone does. Its clock stands still until it is set. */
export function createPhone({ country = 'GB' as keyof typeof HOSTS, now = '2031-05-14T09:30:00.000Z' } = {}) {
  let clock = now;
  let bearer = '';
  const sandbox = createSandbox({ now: () => new Date(clock) });

  async function ask(method: string, url: string, { body, headers = {} }: Options = {}) {
    const answer = await sandbox.handle({
      method,
      url: `http://localhost:4400${url}`,
      headers: { ...(body !== undefined && { 'content-type': 'application/json' }), ...headers },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    const isJson = answer.headers['content-type'] === 'application/json';
    return {
      status: answer.status,
      text: answer.body,
      body: isJson ? JSON.parse(String(answer.body)) : undefined,
    };
  }

  /** A call to the back end, with the access token of whoever is signed in. */
  const call = (method: string, path: string, { body, headers }: Options = {}) =>
    ask(method, `/${HOSTS[country]}/customer-api${path}`, {
      body,
      headers: { ...(bearer && { authorization: `Bearer ${bearer}` }), ...headers },
    });

  const sign = (path: string, at = clock) => {
    const timestamp = String(Math.floor(Date.parse(at) / 1000));
    const hmac = createHmac('sha256', settings.environments.all.REQUEST_SIGNING_KEY);
    return { timestamp, hash: encodeURIComponent(hmac.update(path + timestamp).digest('base64')) };
  };

  const requestSignIn = (emailId: string, deviceToken: string | null = null, password = PASSWORD) =>
    call('POST', '/auth0/signin', {
      headers: sign('/customer-api/auth0/signin'),
      body: { emailId, password, deviceToken, skipOtpSend: false, uiToken: '' },
    });

  return {
    state: sandbox.state,
    ask,
    call,
    sign,
    requestSignIn,
    setClock: (time: string) => {
      clock = time;
    },
    setBearer: (token: string) => {
      bearer = token;
    },
    /** Signs in on a new device, with the code. */
    async signIn(emailId: string) {
      const { deviceGuid, refreshToken } = (await requestSignIn(emailId)).body.data;
      const { body } = await call('POST', '/device/token', {
        body: { email: emailId, otp: ONE_TIME_CODE, deviceGuid },
      });
      bearer = body.accessToken;
      return { emailId, refreshToken, deviceToken: body.deviceToken as string, deviceGuid };
    },
  };
}
