import { postOpenBankingViewed } from '@/state/news';
import { startSagas } from '@/testing/startSagas';
import { watchNewsSagas } from './newsSagas';

const VIEWED = 'PUT /customer-api/open_banking/viewed';

test('an announcement that was seen is no longer shown, and the back end learns of it', async () => {
  const app = startSagas([watchNewsSagas], {
    state: { news: { openBanking: true } },
    answers: { [VIEWED]: {} },
  });
  app.dispatch(postOpenBankingViewed.start());
  expect(app.getState().news.openBanking).toBeUndefined();
  await app.until(postOpenBankingViewed.success);
  expect(app.requests).toHaveLength(1);
});

test.each([406, 500])('a refusal with status %i is not taken for a success', async (status) => {
  const body = { error: { displayMessage: 'Not now' } };
  const app = startSagas([watchNewsSagas], { answers: { [VIEWED]: { status, data: body } } });
  app.dispatch(postOpenBankingViewed.start());
  const { payload } = await app.until(postOpenBankingViewed.error);
  expect(payload).toEqual({ message: 'Not now', statusCode: status });
});
