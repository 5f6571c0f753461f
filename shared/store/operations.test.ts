import { delay, put } from 'typed-redux-saga';
import { startSagas } from '@/testing/startSagas';
import { createApiAction } from './apiAction';
import { inTurn, latestOfEach, leading } from './operations';

const pay = createApiAction<string, string>('PAY');
const order = (...starts: string[]) => starts.map((name) => pay.start(name));

/** Dispatches all `starts` at once, and gives the names whose workers succeeded. */
async function endOf(watch: () => Generator, starts: string[]) {
  const app = startSagas([watch]);
  for (const start of order(...starts)) app.dispatch(start);
  await new Promise((resolve) => setTimeout(resolve, 50));
  return app.actions.filter(pay.success.match).map(({ payload }) => payload);
}

/** A name that ends in "!" takes longer. */
function* payFor(name: string) {
  yield* delay(name.endsWith('!') ? 10 : 1);
  yield* put(pay.success(name));
}

test('of several starts at once, leading runs the first, latestOfEach the last of each key, inTurn all', async () => {
  const starts = ['tea!', 'tea', 'jam'];
  expect(await endOf(() => leading(pay, payFor), starts)).toEqual(['tea!']);
  expect(await endOf(() => latestOfEach(pay, (name) => name.slice(0, 3), payFor), starts)).toEqual([
    'tea',
    'jam',
  ]);
  expect(await endOf(() => inTurn(pay, payFor), starts)).toEqual(starts);
});

test('leading carries out a new start once the operation has ended, even if the first worker still runs', async () => {
  const app = startSagas([
    () =>
      leading(pay, function* (name) {
        yield* put(pay.success(name));
        yield* delay(20);
      }),
  ]);
  app.dispatch(pay.start('first'));
  app.dispatch(pay.start('second'));
  expect(app.actions.filter(pay.success.match).map(({ payload }) => payload)).toEqual(['first', 'second']);
  expect(app.getState().loading[pay.loadingKey]).toBe(false);
});
