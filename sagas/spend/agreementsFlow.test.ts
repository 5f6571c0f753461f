import { createIntl } from 'react-intl';
import { callConfig } from '@/i18n/callConfig';
import { AgreementType, PurchaseUnlockChannel } from '@/shared/domain/purchase';
import {
  fetchAgreement,
  fetchRCAAgreement,
  fetchUSLoanAgreement,
  sendCustomerSignatureDetails,
} from '@/state/spend/agreements/actions';
import { fetchPriorSnoozeConfig } from '@/state/spend/snooze/actions';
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
])('the download $file', ({ operation, start, path, query, file }) => {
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

  test('fails where there is no document', async () => {
    const app = download(404);
    expect((await app.until(operation.error)).payload).toMatchObject({ message });
    expect(app.actions.some(operation.success.match)).toBe(false);
  });
});

const REQUIRED = '/customer-api/v2/agreements/requires-signature';

test.each([
  ['refused', 406, []],
  ['left without a clear answer, of which the back end is asked', 500, [REQUIRED]],
])('a signature does not count if it is %s', async (_, status, asked) => {
  const signatureData = {
    agreementType: AgreementType.UK_RCA_INSTORE_FEES,
    agreementVersion: '1.2.3',
    signature: 'Sam Jones',
    purchaseUnlockId: null,
  };
  const app = startSagas([agreementsFlow], {
    answers: { 'PUT /customer-api/agreement/signature': { status, data: {} } },
  });
  app.dispatch(sendCustomerSignatureDetails.start({ signatureData }));
  app.dispatch(sendCustomerSignatureDetails.start({ signatureData }));
  await app.until(sendCustomerSignatureDetails.error);
  expect(app.getState().spend.customerHasSignedAnyRCA).toBe(false);
  expect(app.actions.some(fetchPriorSnoozeConfig.start.match)).toBe(false);
  expect(app.requests.map(({ path }) => path)).toEqual(['/customer-api/agreement/signature', ...asked]);
});
