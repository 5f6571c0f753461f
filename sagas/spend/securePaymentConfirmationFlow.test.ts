import { createIntl } from 'react-intl';
import { callConfig } from '@/i18n/callConfig';
import { globalLoaderRequest } from '@/state/globalLoader';
import { acknowledge3DSPurchaseConfirmation } from '@/state/spend/approvals/actions';
import { startSagas } from '@/testing/startSagas';
import { securePaymentConfirmationFlow } from './securePaymentConfirmationFlow';

const DECIDE = 'POST /customer-api/3ds/customer-decisions';
const WAITING = 'GET /customer-api/3ds/pending-actions';
const decision = { secure3DActionId: 'A1', approved: true };

test.each([
  ['still waits', { data: [{ secure3DActionId: 'A1' }] }],
  ['may still wait', 'no answer' as const],
])('a decision without an answer can be taken again while the purchase %s', async (_, waiting) => {
  callConfig.intl = createIntl({ locale: 'en' });
  const app = startSagas([securePaymentConfirmationFlow], {
    answers: { [DECIDE]: 'no answer', [WAITING]: waiting },
  });
  app.dispatch(acknowledge3DSPurchaseConfirmation.start(decision));
  const { payload } = await app.until(acknowledge3DSPurchaseConfirmation.error);
  const message = "We can't reach Varbo. Please check your connection and try again.";
  expect(payload).toMatchObject({ message, additionalData: { message } });
  expect(payload).not.toHaveProperty('statusCode');
  const overlay = app.actions.filter(globalLoaderRequest.match).map((action) => action.payload);
  expect(overlay).toEqual([true, false]);
  expect(app.requests.filter(({ method }) => method === 'POST')).toHaveLength(1);
});

test('a decision whose answer got lost has been carried out once the purchase no longer waits', async () => {
  const app = startSagas([securePaymentConfirmationFlow], {
    answers: { [DECIDE]: 'no answer', [WAITING]: { data: [{ secure3DActionId: 'A2' }] } },
  });
  app.dispatch(acknowledge3DSPurchaseConfirmation.start(decision));
  expect((await app.until(acknowledge3DSPurchaseConfirmation.success)).payload).toEqual(decision);
});
