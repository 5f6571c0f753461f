import { watchAuthSignOutSagas } from '@/session/signOutSagas';
import { logOutRequest, logOutSuccess } from '@/state/auth/actions';
import { fetchCustomerDetails } from '@/state/customer/actions';
import { postOpenBankingCallback } from '@/state/openBanking/actions';
import type { GivenAnswer } from '@/testing/backEndAnswers';
import { startSagas } from '@/testing/startSagas';
import { watchOpenBankingSagas } from './openBankingSagas';

/** The app with a back end that takes each consent once, and answers when the test lets it. */
function openApp() {
  const taken: unknown[] = [];
  const answers: (() => void)[] = [];
  const accept = ({ body }: { body: unknown }) =>
    new Promise<GivenAnswer>((resolve) => {
      const { consentToken } = body as { consentToken: string };
      const status = taken.includes(consentToken) ? 403 : 200;
      taken.push(consentToken);
      answers.push(() => resolve({ status }));
    });
  const app = startSagas([watchOpenBankingSagas, watchAuthSignOutSagas], {
    answers: {
      'GET /customer-api/openbanking/connected-accounts': { data: { accounts: [] } },
      'POST /customer-api/openbanking/callback': accept,
    },
  });
  const settle = () => new Promise((resolve) => setTimeout(resolve, 20));
  return {
    ...app,
    taken,
    async comeBack(consentToken: string) {
      app.dispatch(postOpenBankingCallback.start({ consentToken, userUuid: 'user-1' }));
      await settle();
    },
    async answer() {
      for (const send of answers.splice(0)) send();
      await settle();
      return app.getState().request[postOpenBankingCallback.loadingKey]?.status;
    },
  };
}

test('until the sign-out a consent is sent only once, even if the customer comes back with it again', async () => {
  const app = openApp();
  await app.comeBack('a');
  await app.comeBack('a');
  expect(await app.answer()).toBe('SUCCESS');
  // The app invites customers to connect a bank until their details say that one is connected.
  expect(app.actions).toContainEqual(fetchCustomerDetails.start());
  await app.comeBack('a');
  expect(await app.answer()).toBe('SUCCESS');
  expect(app.taken).toEqual(['a']);

  app.dispatch(logOutRequest());
  await app.until(logOutSuccess);
  await app.comeBack('a');
  expect(await app.answer()).toBe('ERROR');
});

test('a new consent replaces the one that is being sent', async () => {
  const app = openApp();
  await app.comeBack('b');
  await app.comeBack('c');
  expect(await app.answer()).toBe('SUCCESS');
  expect(app.taken).toEqual(['b', 'c']);
});
