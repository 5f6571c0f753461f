import { put, select } from 'typed-redux-saga';
import { type Envelope, ensureOk, toApiError } from '@/api/answers';
import { client } from '@/api/clients';
import { runSagaApi } from '@/api/runSagaApi';
import { callConfig } from '@/i18n/callConfig';
import { commonMessages } from '@/i18n/commonMessages';
import { CountryCode } from '@/shared/domain/country';
import { carryOut, latest } from '@/shared/store/operations';
import { appSafeCountrySelector } from '@/state/app/selectors';
import { fetchCustomerPlan, setIdvRequired } from '@/state/customer/actions';
import { customerDetailsSelector } from '@/state/customer/selectors';
import { fetchApplicantId, fetchCheckApplicant } from '@/state/idv/actions';
import { idvApplicantIdSelector } from '@/state/idv/selectors';
import type { DocumentCapture, IdvApplicant } from '@/state/idv/types';
import { attempt } from '../attempt';
import { bodyOf } from '../bodyOf';

/** `status` is a field of the body, not the HTTP status. 409 means that the customer is known already: no failure. */
interface ApplicantAnswer {
  status: number;
  data?: Partial<IdvApplicant> & { externalId?: string };
}

export function* watchIdvSagas() {
  yield* latest(fetchApplicantId, handleFetchApplicantId);
  yield* latest(fetchCheckApplicant, handleFetchCheckApplicant);
}

const handleFetchApplicantId = attempt(fetchApplicantId, function* () {
  const { emailId, firstName, lastName, dob } = (yield* select(customerDetailsSelector)) ?? {};
  const person = { email: emailId, first_name: firstName, last_name: lastName, dob };
  const answer = yield* runSagaApi(
    client.post<ApplicantAnswer>('/customer-api/idv/mobile/applicant', person),
  );
  const { data } = answer.status === 406 ? answer : ensureOk(answer);
  yield* put(fetchApplicantId.success(readApplicant(data)));
});

function readApplicant({ status, data = {} }: ApplicantAnswer): IdvApplicant {
  const { token, workflowRunId } = data;
  const id = { 200: data.id, 409: data.externalId }[status];
  if (!id || !token) throw new Error(callConfig.formatMessage(commonMessages.genericErrorMessage));
  return { id, token, workflowRunId: workflowRunId || undefined };
}

const handleFetchCheckApplicant = attempt(fetchCheckApplicant, function* (capture) {
  try {
    yield* checkDocument(capture);
  } catch (error) {
    // The check may have succeeded even if no answer came. The plan says whether an identity is still asked for.
    const { result: plan } = yield* carryOut(fetchCustomerPlan);
    if (plan && !plan.idvRequired) {
      yield* put(fetchCheckApplicant.success('valid'));
      return;
    }
    yield* put(setIdvRequired(true));
    // In the US the customer waits on a page that shows the outcome, so there is no toast.
    const silent = (yield* select(appSafeCountrySelector)) === CountryCode.US;
    yield* put(fetchCheckApplicant.error(toApiError(error, { silent })));
  }
});

/** Has the document checked. The customer's plan tells from then on whether an identity is still asked for. */
function* checkDocument(capture: DocumentCapture) {
  const applicantId = yield* select(idvApplicantIdSelector);
  if (!applicantId) throw new Error('Nobody is known whose document could be checked');
  const check = { applicantId, documentId: capture.document.front.id };
  const { data } = yield* bodyOf(
    client.post<Envelope<{ reportPassed?: boolean }>>('/customer-api/idv/submitCheck', check),
  );
  // The new plan may come late, or not at all, so the stored one is corrected at once.
  yield* put(setIdvRequired(!data.reportPassed));
  yield* put(fetchCheckApplicant.success(data.reportPassed ? 'valid' : 'invalid'));
  yield* put(fetchCustomerPlan.start());
}
