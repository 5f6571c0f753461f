import { createIntl } from 'react-intl';
import { callConfig } from '@/i18n/callConfig';
import { globalLoaderRequest } from '@/state/globalLoader';
import { acknowledge3DSPurchaseConfirmation } from '@/state/spend/approvals/actions';
import { startSagas } from '@/testing/startSagas';
import { securePaymentConfirmationFlow } from './securePaymentConfirmationFlow';

test('a decision that did not get through lets the customer decide again', async () => {
  callConfig.intl = createIntl({ locale: 'en' });
  const app = startSagas([securePaymentConfirmationFlow], {
    answers: { 'POST /customer-api/3ds/customer-decisions': 'no answer' },
  });
  app.dispatch(acknowledge3DSPurchaseConfirmation.start({ secure3DActionId: 'A1', approved: true }));
  const { payload } = await app.until(acknowledge3DSPurchaseConfirmation.error);
  const message = "We can't reach Varbo. Please check your connection and try again.";
  expect(payload).toMatchObject({ message, additionalData: { message } });
  expect(payload).not.toHaveProperty('statusCode');
  const overlay = app.actions.filter(globalLoaderRequest.match).map((action) => action.payload);
  expect(overlay).toEqual([true, false]);
  expect(app.requests).toHaveLength(1);
});
