import { createPhone } from '../testing/createPhone.ts';

test.each([
  ['coalport-bank', 200],
  ['tallyho-money', 0],
])("connecting %s with its customer's consent raises the limit by %i", async (institutionId, raise) => {
  const phone = createPhone();
  await phone.signIn('ella@varbo.example');
  const readLimit = async () => (await phone.call('GET', '/limit-builder')).body.limits.current;
  const before = await readLimit();
  const { authorisationUrl } = (
    await phone.call('POST', '/openbanking/account-auth-request', {
      headers: { origin: 'http://localhost:8081' },
      body: { institutionId },
    })
  ).body;
  const { text } = await phone.ask('GET', new URL(authorisationUrl).pathname);
  const [, href = ''] = /href="([^"]*consent=[^"]*)"/.exec(String(text)) ?? [];
  const back = new URL(href.replaceAll('&amp;', '&'));
  expect(back.origin + back.pathname).toBe('http://localhost:8081/yapily');

  const body = {
    consentToken: back.searchParams.get('consent'),
    userUuid: back.searchParams.get('user-uuid'),
    institution: back.searchParams.get('institution'),
  };
  const confirm = () => phone.call('POST', '/openbanking/callback', { body });
  await phone.signIn('felix@varbo.example');
  expect((await confirm()).status).toBe(403);
  await phone.signIn('ella@varbo.example');
  expect((await confirm()).status).toBe(200);
  expect((await phone.call('GET', '/customer')).body.data.openBankingConnected).toBe(true);
  expect(await readLimit()).toBe(before + raise);
});

test('access to bank accounts expires, and renewing one renews all that share its consent', async () => {
  const phone = createPhone();
  await phone.signIn('amelia@varbo.example');
  const listStates = async () => {
    const authorization = `Bearer ${phone.state.sessions.at(-1)?.accessTokens.at(-1)?.token}`;
    const url = '/gb.vgs.api-eu-ew1-prod./customer-api/openbanking/connected-accounts';
    const { accounts } = (await phone.ask('GET', url, { headers: { authorization } })).body;
    return accounts.map(
      ({ status, expirationDays }: Record<string, unknown>) => `${status} ${expirationDays}`,
    );
  };
  expect(await listStates()).toEqual([
    'Active 70',
    'Active 6',
    'Active 6',
    'Active 6',
    'Expired -12',
    'Revoked 70',
  ]);
  const { consentId } = phone.state.customers[1001]?.bankAccounts[1] ?? {};
  const answerBank = async (agreed: boolean) => {
    const { body } = await phone.call('POST', '/openbanking/reconfirmation', { body: { consentId } });
    await phone.ask('POST', new URL(body.authorisationUrl).pathname, { body: { agreed } });
  };
  await answerBank(false);
  expect((await listStates())[1]).toBe('Active 6');
  await answerBank(true);
  expect((await listStates()).slice(1, 4)).toEqual(['Active 90', 'Active 90', 'Active 90']);
});

test('the token of a linked bank works once, and only for the customer who started to link it', async () => {
  const phone = createPhone({ country: 'US' });
  await phone.signIn('olivia@varbo.example');
  const { data } = (await phone.call('POST', '/openbanking/link', { body: { redirectUri: 'varbo://' } }))
    .body;
  const signIn = { bankId: 'harbour-mutual', userId: 'olivia', password: 'any' };
  const link = `/bank/links/${data.openBankingLinkToken}`;
  const { publicToken } = (await phone.ask('POST', link, { body: signIn })).body;

  const hand = async (token: string) =>
    (await phone.call('POST', '/openbanking/token', { body: { token } })).status;
  await phone.signIn('quinn@varbo.example');
  expect(await hand(publicToken)).toBe(400);
  await phone.signIn('olivia@varbo.example');
  expect([await hand('made up'), await hand(publicToken), await hand(publicToken)]).toEqual([400, 200, 400]);
  expect((await phone.ask('GET', link)).body.error.errorCode).toBe('INVALID_LINK_TOKEN');
});
