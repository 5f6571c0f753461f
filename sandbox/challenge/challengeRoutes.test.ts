import { createPhone } from '../testing/createPhone.ts';

const SCRIPT = '/challenge/v2/public-key/api.js';

/** Runs the script like the page that loads it, and gives the events that the script reported. */
function runInPage(script: string) {
  const events: unknown[] = [];
  const names = ['onReady', 'onSuppress', 'onCompleted', 'onError', 'onFailed', 'onShow', 'onShown'];
  const handlers = names.map((name) => [name, (response?: object) => events.push([name, response])]);
  const page = {
    setUp: (enforcement: { setConfig(config: object): void }) =>
      enforcement.setConfig(Object.fromEntries(handlers)),
  };
  const document = { currentScript: { dataset: { callback: 'setUp' } } };
  new Function('window', 'document', script)(page, document);
  return events;
}

test('a check for bots gives each page a new token, unless another outcome was set', async () => {
  const phone = createPhone();
  const check = async () => runInPage(String((await phone.ask('GET', SCRIPT)).text));
  const tokens = [await check(), await check()].map((events) => JSON.stringify(events.at(-1)));
  expect(tokens[0]).toMatch(/^\["onCompleted",{"token":"\w{32}"}]$/);
  expect(tokens[1]).not.toBe(tokens[0]);

  await phone.ask('POST', '/sandbox/bot-check', { body: { outcome: 'error' } });
  expect((await check()).at(-1)).toEqual(['onError', { error: expect.any(String) }]);
  await phone.ask('POST', '/sandbox/bot-check', { body: { outcome: 'silence' } });
  expect(await check()).toEqual([['onReady', undefined]]);
});
