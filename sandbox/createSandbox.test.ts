import { LostAnswer } from './http/faults.ts';
import { createPhone } from './testing/createPhone.ts';

const SPEND = '/v2/spend';

test('two new back ends give identical answers, and so does one that was reset', async () => {
  const phones = [createPhone(), createPhone()];
  const readAll = async (phone: ReturnType<typeof createPhone>) => {
    await phone.signIn('amelia@varbo.example');
    const paths = [
      SPEND,
      '/v2/transactionhistory?limit=10&page=1',
      '/retailers/groups?limit=17',
      '/customer',
    ];
    return Promise.all(paths.map(async (path) => (await phone.call('GET', path)).text));
  };
  const [first, second] = await Promise.all(phones.map(readAll));
  expect(second).toEqual(first);

  const [phone] = phones as [ReturnType<typeof createPhone>];
  await phone.call('GET', '/customer-delete-by-user');
  await phone.call('POST', '/v2/customer/tags', { body: { tags: ['travel'] } });
  await phone.ask('POST', '/sandbox/reset');
  expect(await readAll(phone)).toEqual(first);
});

describe('in the local back end', () => {
  const fail = (phone: ReturnType<typeof createPhone>, body: unknown) =>
    phone.ask('POST', '/sandbox/faults', { body });
  const spend = 'GET /customer-api/v2/spend';

  test('a fault for one call strikes as often as was set, and leaves other calls alone', async () => {
    const phone = createPhone();
    await phone.signIn('amelia@varbo.example');
    await fail(phone, { call: spend, status: 500, times: 2 });
    const ask = async (path: string) => (await phone.call('GET', path)).status;
    expect([await ask(SPEND), await ask('/customer'), await ask(SPEND), await ask(SPEND)]).toEqual([
      500, 200, 500, 200,
    ]);
  });

  test('a reset ends a fault that strikes every call', async () => {
    const phone = createPhone();
    await fail(phone, { status: 500 });
    await phone.ask('POST', '/sandbox/reset');
    expect((await phone.call('GET', '/v2/meta/promo-info')).status).toBe(200);
  });

  test('a call whose answer gets lost has done its work all the same', async () => {
    const phone = createPhone();
    await phone.signIn('amelia@varbo.example');
    await fail(phone, { call: 'POST /customer-api/v3/setting', loseAnswer: true, times: 1 });
    const body = { settingName: 'BOOST_ENABLED', value: 'false', requiresPrompt: false };
    await expect(phone.call('POST', '/v3/setting', { body })).rejects.toThrow(LostAnswer);
    expect((await phone.call('GET', '/v3/setting/boost-enabled')).body.value).toBe('false');
  });

  test('a fault can make access tokens expire, but their sessions can still be renewed', async () => {
    const phone = createPhone();
    const stored = await phone.signIn('amelia@varbo.example');
    await fail(phone, { call: spend, expireTokens: true, times: 1 });
    expect((await phone.call('GET', SPEND)).status).toBe(401);
    const { emailId, refreshToken, deviceToken } = stored;
    const body = { emailId, refreshToken, deviceToken };
    expect((await phone.call('POST', '/auth0/renew-accesstoken', { body })).status).toBe(200);
  });
});

test.each([
  ['another company', '/identity/gb/dbconnections/change_password', 400, 'bearer-given-away'],
  ["another country's host", '/us.api-na-ue1-prod./customer-api/card-detail', 403, 'wrong-country'],
])('an access token that is sent to %s is refused', async (_, url, status, errorCode) => {
  const phone = createPhone();
  await phone.signIn('amelia@varbo.example');
  const [session] = phone.state.sessions;
  const headers = { authorization: `Bearer ${session?.accessTokens[0]?.token}` };
  const method = url.startsWith('/identity') ? 'POST' : 'GET';
  const answer = await phone.ask(method, url, { headers });
  expect(answer.status).toBe(status);
  expect(answer.body.error.errorCode).toBe(errorCode);
});

test('the promotion figures and the status page can be read without signing in', async () => {
  const phone = createPhone();
  expect((await phone.call('GET', '/v2/meta/promo-info')).body).toEqual({
    rewardsPercentage: 5,
    refereeValue: 10,
    referrerValue: 10,
  });
  expect((await phone.ask('GET', '/status/stage/incidents/unresolved')).body).toEqual([]);
  expect((await phone.ask('GET', '/status/abc/api/v2/incidents/unresolved.json')).body).toEqual({
    incidents: [],
  });
});
