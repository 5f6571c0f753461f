import { call } from 'typed-redux-saga';
import { isTokenExpired } from '@/api/bearer';
import { withoutNulls } from '@/api/withoutNulls';
import { vaultCollector } from '@/platform/vault/collector';
import { listenToVault, VGSCollectEventEmitterType, type VGSResponse } from '@/platform/vault/events';
import { carryOut } from '@/shared/store/operations';
import { renewTokenRequest } from '@/state/auth/actions';

/** The status if a required field is empty or a value is invalid. The vault has sent nothing then. */
export const REFUSED_FIELD = 1001;
const NO_ANSWER = -1;
/** Whether no answer came, or only a server error. The request may have been carried out all the same. */
export const isUnclear = (status?: string | number) => status === NO_ANSWER || /^5\d\d$/.test(String(status));

interface Submission {
  path: string;
  record: object;
  /** The vault's fields that are sent along, by name. */
  fields: readonly string[];
}

/**
 * Has the vault send the record, together with what the customer has typed into its fields. The answer is undefined if
 * the back end sent no body. If the access token has expired, it is renewed and the record sent again.
 */
export function* submitToVault(submission: Submission) {
  const answer = yield* call(ask, submission);
  if (!isTokenExpired(answer?.status)) return answer;
  const { isDone } = yield* carryOut(renewTokenRequest);
  return isDone ? yield* call(ask, submission) : answer;
}

/** The vault answers with an event that doesn't name the submission, so each submission waits for the one before. */
let last: Promise<unknown> = Promise.resolve();

function ask(submission: Submission): Promise<VGSResponse | undefined> {
  const answer = last.then(() => askNow(submission));
  last = answer;
  return answer;
}

const askNow = ({ path, record, fields }: Submission) =>
  new Promise<VGSResponse | undefined>((resolve) => {
    const end = (received?: VGSResponse) => {
      stop();
      resolve(withoutNulls(received));
    };
    const stop = listenToVault(VGSCollectEventEmitterType.OnVGSResponse, end);
    vaultCollector.submitData(path, record, fields)?.catch(() => end({ status: NO_ANSWER }));
  });
