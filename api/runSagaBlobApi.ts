import { call, select } from 'typed-redux-saga';
import { documents } from '@/platform/documents';
import { ddError } from '@/services/logging';
import { authTokenSelector } from '@/state/auth/selectors';
import { ensureOk } from './answers';
import { client } from './clients';
import { runSagaApi } from './runSagaApi';
import { getUserAgent } from './userAgent';
import { USER_AGENT_HEADER } from './userAgentHeader';

/** Downloads a document of the signed-in customer. Gives its path as `data`, or nothing when that failed. */
export function* runSagaBlobApi(url: string, title: string, appendExt: string) {
  const fileName = `${title}.${appendExt}`;
  try {
    const token = yield* select(authTokenSelector);
    if (!token) throw new Error('Nobody is signed in');
    const headers = {
      Authorization: `Bearer ${token.accessToken}`,
      [USER_AGENT_HEADER]: getUserAgent(),
    };
    const request = client.get<ArrayBuffer>(url, { headers, responseType: 'arraybuffer' });
    const answer = ensureOk(yield* runSagaApi(request));
    return { data: yield* call(documents.save, answer.data, fileName) };
  } catch (error) {
    yield documents.remove(fileName).catch(() => {});
    ddError(title, { error, message: 'Failed fetching PDF' });
  }
}
