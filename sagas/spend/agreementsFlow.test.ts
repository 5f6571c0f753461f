import { createIntl } from 'react-intl';
import { callConfig } from '@/i18n/callConfig';
import { AgreementType, PurchaseUnlockChannel } from '@/shared/domain/purchase';
import { outcomeOf } from '@/shared/store/outcomeOf';
import {
  fetchAgreement,
  fetchRCAAgreement,
  fetchUSLoanAgreement,
  sendCustomerSignatureDetails,
} from '@/state/spend/agreements/actions';
import { fetchPriorSnoozeConfig } from '@/state/spend/snooze/actions';
import type { GivenAnswer, GivenAnswers } from '@/testing/backEndAnswers';
import { startSagas } from '@/testing/startSagas';
import { agreementsFlow } from './agreementsFlow';

jest.mock('@/platform/documents');

const API = '/gb.api-eu-ew1-prod./customer-api/agreement';
const purchase = { purchaseUnlockChannel: PurchaseUnlockChannel.INSTORE, varboNow: false };
const ofPurchase = { purchaseUnlockChannel: 'INSTORE', varboNow: 'false' };
const message = 'An error occurred on the page, please pull down to refresh';

describe.each([
  {
    operation: fetchRCAAgreement,
    start: fetchRCAAgreement.start({ ...purchase, agreementVersion: '1.2.3' }),
    path: `${API}/uk-rca-instore-fees`,
    query: { ...ofPurchase, agreementVersion: '1.2.3' },
    file: 'UK_RCA_AGREEMENTS.pdf',
  },
  {
    operation: fetchUSLoanAgreement,
    start: fetchUSLoanAgreement.start(purchase),
    path: `${API}/us-loan-agreement-in-app`,
    query: ofPurchase,
    file: 'US_LOAN_AGREEMENTS.pdf',
  },
  {
    operation: fetchAgreement,
    start: fetchAgreement.start({ agreementType: 'US_CPA', url: '/customer-api/agreement/us-cpa?a=1' }),
    path: `${API}/us-cpa`,
    query: { a: '1' },
    file: 'US_CPA.pdf',
  },
])('the download of $file', ({ operation, start, path, query, file }) => {
  const download = (status: number) => {
    callConfig.intl = createIntl({ locale: 'en' });
    const app = startSagas([agreementsFlow], {
      state: { auth: { token: { accessToken: 'access-1', expiresAt: '2031-01-01T00:00:00Z' } } },
      answers: { [`GET ${path}`]: { status, data: new ArrayBuffer(4) } },
    });
    app.dispatch(start);
    return app;
  };

  test('ends with the path of the document that was asked for', async () => {
    const app = download(200);
    expect((await app.until(operation.success)).payload).toBe(`file:///documents/${file}`);
    expect(app.requests).toMatchObject([{ query, headers: { authorization: 'Bearer access-1' } }]);
  });

  test('fails if there is no such document', async () => {
    const app = download(404);
    expect((await app.until(operation.error)).payload).toMatchObject({ message });
    expect(app.actions.some(operation.success.match)).toBe(false);
  });
});

const SIGNATURE = 'PUT /customer-api/agreement/signature';
const SIGNED = 'GET /customer-api/agreement/signature/uk-rca-instore-fees/signed';
const REQUIRED = 'GET /customer-api/v2/agreements/requires-signature';
const { UK_RCA_INSTORE_FEES, US_CPA } = AgreementType;
const signed = { data: { signed: true } };
const notSigned = { data: { signed: false } };
const broken = { status: 500, data: {} };

test.each<[string, AgreementType, GivenAnswers[string], GivenAnswer[], [boolean, string[]][]]>([
  ['that is refused fails', UK_RCA_INSTORE_FEES, { status: 406, data: {} }, [], [[false, [SIGNATURE]]]],
  ['whose answer is lost counts', UK_RCA_INSTORE_FEES, 'no answer', [signed], [[true, [SIGNATURE, SIGNED]]]],
  [
    'that the back end does not have can be given again',
    UK_RCA_INSTORE_FEES,
    broken,
    [notSigned, notSigned],
    [
      [false, [SIGNATURE, SIGNED]],
      [false, [SIGNATURE, SIGNED]],
    ],
  ],
  [
    'that the back end may have is looked up, not given again',
    UK_RCA_INSTORE_FEES,
    'no answer',
    [broken, broken, signed],
    [
      [false, [SIGNATURE, SIGNED]],
      [false, [SIGNED]],
      [true, [SIGNED]],
    ],
  ],
  ['of another agreement is looked up in the list', US_CPA, broken, [], [[false, [SIGNATURE, REQUIRED]]]],
])('a signature %s', async (_, agreementType, answer, looks, attempts) => {
  const signatureData = {
    agreementType,
    agreementVersion: '1.2.3',
    signature: 'Sam Jones',
    purchaseUnlockId: null,
  };
  const app = startSagas([agreementsFlow], {
    answers: { [SIGNATURE]: answer, [SIGNED]: () => looks.shift() ?? broken, [REQUIRED]: broken },
  });
  for (const [isSigned, calls] of attempts) {
    app.requests.length = 0;
    app.dispatch(sendCustomerSignatureDetails.start({ signatureData }));
    app.dispatch(sendCustomerSignatureDetails.start({ signatureData }));
    expect(await outcomeOf(app.store, sendCustomerSignatureDetails)).toBe(isSigned);
    expect(app.requests.map(({ method, path }) => `${method} ${path}`)).toEqual(calls);
    expect(app.getState().spend.customerHasSignedAnyRCA).toBe(isSigned);
    expect(app.actions.some(fetchPriorSnoozeConfig.start.match)).toBe(isSigned);
  }
});
