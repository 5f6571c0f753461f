import { CountryCode } from '@/shared/domain/country';
import type { CustomerPlan } from '@/shared/domain/customerRecords';
import { fetchCustomerDetails, fetchCustomerPlan } from '@/state/customer/actions';
import { fetchApplicantId, fetchCheckApplicant } from '@/state/idv/actions';
import { signInAs } from '@/testing/sandboxAnswers';
import { startSagas } from '@/testing/startSagas';
import { watchCustomerSagas } from '../customer/customerSagas';
import { watchIdvSagas } from './idvSagas';

const settle = () => new Promise((resolve) => setTimeout(resolve, 10));
const capture = { document: { front: { id: 'document-1' } } };
const APPLICANT = 'POST /customer-api/idv/mobile/applicant';
const CHECK = 'POST /customer-api/idv/submitCheck';
const PLAN = 'GET /customer-api/customer-plan';

test('a customer can begin to prove who they are, come back later and finish', async () => {
  const app = startSagas([watchIdvSagas, watchCustomerSagas], signInAs('ben@varbo.example'));
  await app.carryOut(fetchCustomerDetails.start(), fetchCustomerDetails);
  await app.carryOut(fetchApplicantId.start(), fetchApplicantId);
  const { applicantId } = app.getState().idv;
  expect(app.requests.at(-1)?.body).toMatchObject({ email: 'ben@varbo.example', first_name: 'Ben' });

  await app.carryOut(fetchApplicantId.start(), fetchApplicantId);
  expect(app.getState().idv.applicantId).toBe(applicantId);

  await app.carryOut(fetchCheckApplicant.start(capture), fetchCustomerPlan);
  expect(app.getState().idv.documentStatus).toBe('valid');
  expect(app.getState().customer.customerPlan?.idvRequired).toBe(false);
});

test.each([
  [200, { status: 409, data: { externalId: 'a1', token: 't1' } }],
  [406, { status: 409, data: { externalId: 'a1', token: 't1' } }],
  [406, { status: 200, data: { id: 'a1', token: 't1' } }],
  [200, { status: 200, data: { id: 'a1', token: 't1', workflowRunId: null } }],
])('whatever the HTTP status (%i), the body names the applicant: %j', async (status, data) => {
  const app = startSagas([watchIdvSagas], { answers: { [APPLICANT]: { status, data } } });
  app.dispatch(fetchApplicantId.start());
  await app.until(fetchApplicantId.success);
  expect(app.getState().idv).toEqual({ applicantId: 'a1', onfidoToken: 't1' });
});

test.each([
  ['another status', { status: 500, data: { id: 'a1', token: 't1' } }],
  ['no token', { status: 200, data: { id: 'a1' } }],
  ['no id', { status: 409, data: { token: 't1' } }],
  ['nothing', { status: 200 }],
])('an applicant answer with %s ends the wait as a failure', async (_what, data) => {
  const app = startSagas([watchIdvSagas], { answers: { [APPLICANT]: { data } } });
  app.dispatch(fetchApplicantId.start());
  await app.until(fetchApplicantId.error);
  expect(app.getState().loading[fetchApplicantId.loadingKey]).toBe(false);
});

test.each([
  ['a document that passed is valid', 'a1', { reportPassed: true }, 'valid', 1],
  ['a document that did not pass is invalid', 'a1', {}, 'invalid', 1],
  ['a document without an applicant is an error', '', {}, 'error', 0],
])('even if no new plan comes, %s', async (_what, applicantId, data, status, checks) => {
  const isProven = status === 'valid';
  const app = startSagas([watchIdvSagas, watchCustomerSagas], {
    state: { idv: { applicantId }, customer: { customerPlan: { idvRequired: isProven } as CustomerPlan } },
    answers: { [CHECK]: { data: { data } }, [PLAN]: { status: 500 } },
  });
  app.dispatch(fetchCheckApplicant.start(capture));
  await settle();
  expect(app.getState().idv.documentStatus).toBe(status);
  expect(app.getState().customer.customerPlan?.idvRequired).toBe(!isProven);
  expect(app.requests.filter(({ path }) => CHECK.endsWith(path))).toHaveLength(checks);
});

const says = (idvRequired: boolean) => ({ data: { data: { idvRequired } } });

test.each([
  ['passed if the plan says so', says(false), CountryCode.GB, { documentStatus: 'valid', silent: undefined }],
  ['failed if the plan says so', says(true), CountryCode.GB, { documentStatus: 'error', silent: false }],
  ['failed if no plan comes', { status: 500 }, CountryCode.US, { documentStatus: 'error', silent: true }],
])('a document check whose answer got lost counts as %s', async (_what, plan, country, expected) => {
  const app = startSagas([watchIdvSagas, watchCustomerSagas], {
    state: {
      app: { country },
      idv: { applicantId: 'a1' },
      customer: { customerPlan: { idvRequired: false } as CustomerPlan },
    },
    answers: { [CHECK]: 'no answer', [PLAN]: plan },
  });
  app.dispatch(fetchCheckApplicant.start(capture));
  await settle();
  const { idv, customer } = app.getState();
  const silent = app.actions.find(fetchCheckApplicant.error.match)?.payload?.silent;
  expect({ documentStatus: idv.documentStatus, silent }).toEqual(expected);
  expect(customer.customerPlan?.idvRequired).toBe(idv.documentStatus === 'error');
});
