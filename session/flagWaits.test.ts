import { completeAuthDetails, setActiveRouter } from '@/state/auth/actions';
import { fetchFeatureFlagsIdentify } from '@/state/flags/actions';
import { answerAsUsual } from '@/testing/session';
import { startSagas } from '@/testing/startSagas';
import { watchAuthSagas } from './authSagas';

jest.mock('@/platform/keyStore');

test('the app opens with the flags of this customer, not with those of the one before', async () => {
  const app = startSagas([watchAuthSagas], {
    state: { request: { [fetchFeatureFlagsIdentify.loadingKey]: { status: 'SUCCESS' } } },
    answers: { 'other calls': answerAsUsual },
  });
  app.dispatch(completeAuthDetails.start());
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(app.getState().auth).toMatchObject({ customer: { customerId: 7 }, isAppReady: true });
  expect(app.getState().auth.activeRouter).toBeUndefined();
  app.dispatch(fetchFeatureFlagsIdentify.success());
  await app.until(setActiveRouter);
  expect(app.getState().auth.activeRouter).toBe('APP');
});
