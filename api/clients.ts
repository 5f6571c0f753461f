import axios, { type AxiosResponseTransformer } from 'axios';
import { LONGEST_WAIT } from './timeLimit';
import { getUserAgent } from './userAgent';
import { USER_AGENT_HEADER } from './userAgentHeader';
import { refuseWebPages } from './webPages';
import { withoutNulls } from './withoutNulls';

const transformResponse = [axios.defaults.transformResponse ?? [], refuseWebPages].flat();

const create = () =>
  axios.create({
    ...LONGEST_WAIT,
    transformResponse: [...transformResponse, withoutNulls as AxiosResponseTransformer],
    headers: { common: { [USER_AGENT_HEADER]: getUserAgent() } },
  });

/** The service's back end, with the customer's bearer while signed in. */
export const client = create();

/** For sign-in and sign-up. It never carries a bearer. */
export const authClient = create();

/** The same back end behind the card-data vault: for answers that hold card or bank-account data. */
export const vgsClient = create();

/** For requests to other companies. They carry nothing of the customer's session. */
export const outsideClient = axios.create({ ...LONGEST_WAIT, transformResponse });

/** From now on the back end answers `client` in the language of `locale`. */
export function setClientLocale(locale: string) {
  client.defaults.headers.common[USER_AGENT_HEADER] = getUserAgent(locale);
}
