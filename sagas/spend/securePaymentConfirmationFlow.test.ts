import { globalLoaderRequest } from '@/state/globalLoader/actions';
import { acknowledge3DSPurchaseConfirmation } from '@/state/spend/approvals/actions';
import { startSagas } from '@/testing/startSagas';
import { securePaymentConfirmationFlow } from './securePaymentConfirmationFlow';

test('a decision that did not get through lets the customer decide again', async () => {
  const app = startSagas([securePaymentConfirmationFlow], {
    answers: { 'POST /customer-api/3ds/customer-decisions': 'no answer' },
  });
  app.dispatch(acknowledge3DSPurchaseConfirmation.start({ secure3DActionId: 'A1', approved: true }));
  const { payload } = await app.until(acknowledge3DSPurchaseConfirmation.error);
  expect(payload).toEqual({ message: 'Network Error', additionalData: { message: 'Network Error' } });
  const overlay = app.actions.filter(globalLoaderRequest.match).map((action) => action.payload);
  expect(overlay).toEqual([true, false]);
  expect(app.requests).toHaveLength(1);
});
