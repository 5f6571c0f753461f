import { fetchCustomerDetails, fetchCustomerPlan } from '@/state/customer/actions';
import { fetchApplicantId, fetchCheckApplicant } from '@/state/idv/actions';
import { signInAs } from '@/testing/sandboxAnswers';
import { startSagas } from '@/testing/startSagas';
import { watchCustomerSagas } from '../customer/customerSagas';
import { watchIdvSagas } from './idvSagas';

const capture = { document: { front: { id: 'document-1' } } };
const APPLICANT = 'POST /customer-api/idv/mobile/applicant';

test('a customer proves who they are, also when they had begun before', async () => {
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
])('with status %i the body decides: %j', async (status, data) => {
  const app = startSagas([watchIdvSagas], { answers: { [APPLICANT]: { status, data } } });
  app.dispatch(fetchApplicantId.start());
  await app.until(fetchApplicantId.success);
  expect(app.getState().idv.applicantId).toBe('a1');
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
  ['did not pass', 'a1', {}, 'invalid', 1],
  ['belongs to nobody', '', {}, 'error', 0],
])('a document that %s is not taken for valid', async (_what, applicantId, data, status, requests) => {
  const app = startSagas([watchIdvSagas], {
    state: { idv: { applicantId } },
    answers: { 'POST /customer-api/idv/submitCheck': { data: { data } } },
  });
  app.dispatch(fetchCheckApplicant.start(capture));
  await new Promise((resolve) => setTimeout(resolve));
  expect(app.getState().idv.documentStatus).toBe(status);
  expect(app.requests).toHaveLength(requests);
});

test.each([
  ['826', undefined],
  ['840', true],
] as const)(
  'in country %s a check that could not be sent leaves the identity to prove',
  async (country, silent) => {
    const app = startSagas([watchIdvSagas], {
      state: {
        app: { country },
        idv: { applicantId: 'a1' },
        customer: { customerPlan: { idvRequired: false } as never },
      },
      answers: { 'POST /customer-api/idv/submitCheck': 'no answer' },
    });
    app.dispatch(fetchCheckApplicant.start(capture));
    const { payload } = (await app.until(fetchCheckApplicant.error)) as ReturnType<
      typeof fetchCheckApplicant.error
    >;
    expect(payload?.silent || undefined).toBe(silent);
    expect(app.getState().customer.customerPlan?.idvRequired).toBe(true);
  },
);
