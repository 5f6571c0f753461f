import { AxiosError, AxiosHeaders, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { authClient, client, outsideClient, vgsClient } from '@/api/clients';

/** A request as the back end would see it. */
export interface SentRequest {
  method: string;
  /** Without host and query. */
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  /** It goes through the card-data vault. */
  vault: boolean;
}

export interface GivenAnswer {
  status?: number;
  data?: unknown;
}

/**
 * The answer to each "METHOD /path", or a function that makes it. With "no answer" the request fails as it does without
 * a network. Calls that aren't named get the answer of "other calls".
 */
export type GivenAnswers = Record<
  string,
  GivenAnswer | 'no answer' | ((request: SentRequest) => GivenAnswer | Promise<GivenAnswer>)
>;

/**
 * Has `answers` answer all requests of the app's HTTP clients, in place of the network. Gives the list to which each
 * request is added.
 */
export function answerWith(answers: GivenAnswers): SentRequest[] {
  const requests: SentRequest[] = [];
  const answer = async (config: InternalAxiosRequestConfig, vault: boolean) => {
    const request = { ...toSentRequest(config), vault };
    requests.push(request);
    const key = `${request.method} ${request.path}`;
    const given = answers[key] ?? answers['other calls'];
    if (!given) throw new Error(`The test gives no answer for ${key}`);
    if (given === 'no answer') throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
    const { status = 200, data } = typeof given === 'function' ? await given(request) : given;
    const response: AxiosResponse = { status, data, statusText: '', headers: {}, config };
    if (status >= 200 && status < 300) return response;
    const code = status < 500 ? AxiosError.ERR_BAD_REQUEST : AxiosError.ERR_BAD_RESPONSE;
    throw new AxiosError(`Request failed with status code ${status}`, code, config, null, response);
  };
  for (const each of [client, authClient, vgsClient, outsideClient]) {
    each.defaults.adapter = (config) => answer(config, each === vgsClient);
  }
  return requests;
}

function toSentRequest(config: InternalAxiosRequestConfig): Omit<SentRequest, 'vault'> {
  const url = new URL(client.getUri(config), 'http://back-end');
  const headers = AxiosHeaders.from(config.headers).toJSON() as Record<string, string>;
  return {
    method: (config.method ?? 'get').toUpperCase(),
    path: url.pathname,
    query: Object.fromEntries(url.searchParams),
    headers: Object.fromEntries(Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value])),
    body: typeof config.data === 'string' ? JSON.parse(config.data) : config.data,
  };
}
