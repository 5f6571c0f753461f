import { AxiosError, type AxiosResponse, CanceledError, isAxiosError } from 'axios';
import { select } from 'typed-redux-saga';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { ddDebug } from '@/services/logging';
import { carryOut } from '@/shared/store/operations';
import { renewTokenRequest } from '@/state/auth/actions';
import { generateFlagSelector } from '@/state/flags/selectors';
import { isTokenExpired } from './bearer';
import { client } from './clients';

/**
 * Waits for a back-end call. The caller never notices an expired access token: the token is renewed and the call sent
 * once more. Two kinds of refusal are returned, not thrown: a 406, whose body is a business outcome, and a 401 if the
 * session is over and the customer is being signed out. Callers that can't use a refusal pass the answer to `ensureOk`.
 */
export function* runSagaApi<T>(call: Promise<AxiosResponse<T>>) {
  try {
    return (yield call) as AxiosResponse<T>;
  } catch (error) {
    const response = isAxiosError<T>(error) ? error.response : undefined;
    if (response?.status === 406) return response;
    const shown = response?.config.headers.get('Authorization');
    // Only a call that was sent with a token can have failed because the token has expired.
    if (!response || !shown || !isTokenExpired(response.status)) throw error;
    // Another call has had the token renewed while this one was under way.
    if (shown !== client.defaults.headers.common.Authorization) return yield* retry(response);
    const { isDone, error: failure } = yield* carryOut(renewTokenRequest);
    // The session has ended meanwhile, and with it all calls that were under way.
    if (response.config.signal?.aborted) throw new CanceledError();
    if (failure?.additionalData?.isUnanswered) {
      throw new AxiosError(failure.message, AxiosError.ERR_NETWORK, response.config);
    }
    if (!isDone) return response;
    return yield* retry(response);
  }
}

/** Headers that the second try keeps: the back end needs the type to read the body, and the others to know who asks. */
const KEPT_HEADERS = ['Content-Type', 'X-Device-Token', 'X-Device-Guid', 'X-One-Time-Password'];

function* retry<T>({ config }: AxiosResponse<T>) {
  const keepsHeaders = yield* select(generateFlagSelector(BooleanFlag.RENEW_HEADER_RESET));
  const common = client.defaults.headers.common;
  if (keepsHeaders) {
    ddDebug('RenewToken: setting new Auth token header for request retry');
    config.headers.set('Authorization', common.Authorization);
  } else {
    ddDebug('RenewToken: resetting all headers for request retry');
    const kept = KEPT_HEADERS.map((name) => [name, config.headers.get(name)]).filter(([, value]) => value);
    config.headers.clear();
    config.headers.set({ ...common, ...Object.fromEntries(kept) } as Record<string, string>);
  }
  return (yield client.request<T>(config)) as AxiosResponse<T>;
}
