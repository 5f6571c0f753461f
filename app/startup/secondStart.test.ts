import { takeEvery } from 'typed-redux-saga';
import { client } from '@/api/clients';
import { runSagaApi } from '@/api/runSagaApi';
import { openPages, shownPages } from '@/platform/sdkPages/sdkPages';
import { settled, startSession, storeSession } from '@/session/testSession';
import { appStartAuth, checkPasscode, setActiveRouter } from '@/state/auth/actions';
import { fetchFeatureFlags } from '@/state/flags/actions';
import { appInitialisation } from '@/state/init';
import { watchInitSagas } from './initSagas';

jest.mock('@/platform/keyStore');

test('Android starts the app anew in a living store: nothing of the last start gets past the lock', async () => {
  storeSession({ '826_anna1example.comPASSCODE': '0123' });
  const answers = { 'GET /spend': () => settled().then(() => ({ status: 401 })) };
  const app = startSession({ answers }, watchInitSagas, function* () {
    yield* takeEvery('ask', function* () {
      try {
        yield* runSagaApi(client.get('/spend'));
      } catch {
        // It is cut off.
      }
    });
  });
  const router = () => app.getState().auth.activeRouter;
  const lock = () => {
    app.dispatch(fetchFeatureFlags.success({}));
    return app.carryOut(appStartAuth(), { success: setActiveRouter });
  };
  const unlock = () =>
    app.carryOut(checkPasscode.start({ passcodeAttempt: '0123', attemptNumber: 1 }), {
      success: setActiveRouter,
    });
  await lock();
  await unlock();
  openPages(() => ({}) as never);
  // Its token has run out: a renewal would open the app.
  app.dispatch({ type: 'ask' });

  app.dispatch(appInitialisation.start());
  expect([router(), shownPages()]).toEqual([undefined, null]);
  await lock();
  for (let round = 0; round < 5; round += 1) await settled();
  expect(router()).toBe('AWAITING_REAUTH');

  await unlock();
  expect(router()).toBe('APP');
});
