import { shopNamed } from '../retailers/catalogue.ts';
import { createPhone } from '../testing/createPhone.ts';

const shop = shopNamed('Trundle Cases');
const unlockRequest = {
  rewardEnabled: false,
  reference: 'a1'.repeat(16),
  varboNow: false,
  purchaseUnlockChannel: 'ONLINE',
  loanProductCode: 'payIn4Over6w25dwn',
  signatures: [],
  retailerId: shop.id,
  departmentId: 1,
  retailerName: shop.name,
};

test('a card that is unlocked for a shop pays there once, and the payment becomes a purchase', async () => {
  const phone = createPhone();
  await phone.signIn('ella@varbo.example');
  const readSpend = async (query = '') => (await phone.call('GET', `/v2/spend${query}`)).body;
  const before = (await readSpend()).availableToSpend;
  const { redirectUrl } = (await phone.call('POST', '/unlock-purchase', { body: unlockRequest })).body.data;

  expect((await readSpend(`?retailerId=${shop.id}`)).unlock).toMatchObject({
    loanProductCode: 'payIn4Over6w25dwn',
    purchaseUnlockType: 'RETAILER',
  });
  const elsewhere = await readSpend('?retailerId=1001');
  expect(elsewhere.activePurchaseUnlock.companyName).toBe(shop.name);

  const { pathname, searchParams } = new URL(redirectUrl);
  const buy = (price: number) =>
    phone.ask('POST', pathname, { body: { purchase: searchParams.get('purchase'), price } });
  expect((await buy(60)).status).toBe(200);
  expect((await buy(60)).status).toBe(402);

  const after = await readSpend();
  expect(after.activePurchaseUnlock).toBeNull();
  expect(after.availableToSpend).toBeCloseTo(before - 45);
  const { allTransactions } = (await phone.call('GET', '/v2/transactionhistory?limit=10&page=1')).body.data;
  expect(allTransactions[0]).toMatchObject({
    displayName: shop.name,
    amount: 60,
    balance: 15,
    owingAmount: 45,
  });

  phone.setClock('2031-05-29T09:30:00.000Z');
  await phone.signIn('ella@varbo.example');
  const { transaction } = (
    await phone.call('GET', `/transactiondetail/${allTransactions[0].gpsTransactionId}`)
  ).body.data;
  expect(transaction).toMatchObject({ balance: 30, owingAmount: 30 });
});

test.each([
  ['ben', 'customer-needs-email-verification'],
  ['jack', 'customer-account-setup-ongoing'],
  ['kate', 'purchase-card-no-active-card-found'],
  ['liam', 'idv-required'],
])('%s cannot unlock the card, and is told why: %s', async (name, errorCode) => {
  const phone = createPhone();
  await phone.signIn(`${name}@varbo.example`);
  const answer = await phone.call('POST', '/unlock-purchase', { body: unlockRequest });
  expect(answer.body.error.errorCode).toBe(errorCode);
});

test.each([
  ['ella', 'GB', 'with nothing overdue', ['PAY_IN_1', 'PAY_IN_4']],
  ['chloe', 'GB', 'after a missed payment', ['PAY_IN_1']],
  ['parker', 'US', 'after two missed payments', []],
] as const)('%s (%s), %s, is offered exactly what a till accepts', async (name, country, _, open) => {
  const phone = createPhone({ country });
  const emailId = `${name}@varbo.example`;
  await phone.signIn(emailId);
  const { purchaseTypes, varboNowAvailable } = (await phone.call('GET', '/v2/spend')).body;
  expect((purchaseTypes.allowed ?? []).map(({ type }: { type: string }) => type)).toEqual(open);
  const { debits, loans } = (await phone.call('GET', '/v1/customers/purchases/products')).body.products;

  for (const [type, varboNow, [product]] of [
    ['PAY_IN_1', true, debits],
    ['PAY_IN_4', false, loans],
  ]) {
    const isOpen = open.some((each) => each === type);
    expect(product.status.allowed).toBe(isOpen);
    if (varboNow) expect(varboNowAvailable).toBe(isOpen);
    const signatures = [{ agreementType: 'US_LOAN_AGREEMENT', version: '3.1.0' }];
    await phone.call('POST', '/unlock-purchase', { body: { ...unlockRequest, varboNow, signatures } });
    const payment = { emailId, amount: 20, retailerId: shop.id };
    const { accepted } = (await phone.ask('POST', '/sandbox/card-payments', { body: payment })).body;
    expect(accepted).toBe(isOpen);
  }
});

test.each([
  ['Handset Harbour', '6%', 2.4],
  ['Velowick', '£5', 5],
])('a purchase at %s earns the %s that the app promises there', async (name, _, earned) => {
  const phone = createPhone();
  const { emailId } = await phone.signIn('ella@varbo.example');
  const rewards = async () => (await phone.call('GET', '/customer-plan')).body.data.rewards.totalConverted;
  const { id: retailerId } = shopNamed(name);
  await phone.call('POST', '/unlock-purchase', { body: { ...unlockRequest, retailerId, varboNow: true } });
  expect(await rewards()).toBe(0);
  await phone.ask('POST', '/sandbox/card-payments', { body: { emailId, amount: 40, retailerId } });
  expect(await rewards()).toBe(earned);
});

test('a purchase with a fee needs the signed agreement, and paying at once has no fee', async () => {
  const phone = createPhone();
  await phone.signIn('chloe@varbo.example');
  const inStore = { ...unlockRequest, purchaseUnlockChannel: 'INSTORE' };
  const unlock = async (body: object) => {
    const answer = await phone.call('POST', '/unlock-purchase', { body });
    return answer.body.error?.errorCode ?? answer.status;
  };
  expect(shop.fees).toEqual({ online: 0, instore: 250 });
  expect(await unlock(inStore)).toBe('not-signed');
  expect(await unlock(unlockRequest)).toBe(200);
  expect(await unlock({ ...inStore, varboNow: true })).toBe(200);
});

test('in the US each purchase that is paid over time needs a signature of its own', async () => {
  const phone = createPhone({ country: 'US' });
  await phone.signIn('olivia@varbo.example');
  const signatures = [{ agreementType: 'US_LOAN_AGREEMENT', version: '3.1.0' }];
  const unlock = async (more: object) =>
    (await phone.call('POST', '/unlock-purchase', { body: { ...unlockRequest, ...more } })).status;
  expect([await unlock({}), await unlock({ signatures }), await unlock({ varboNow: true })]).toEqual([
    400, 200, 200,
  ]);
});

test('each page of the purchase history comes with all open purchases, and can be limited to a period', async () => {
  const phone = createPhone();
  await phone.signIn('felix@varbo.example');
  const read = async (query: string) =>
    (await phone.call('GET', `/v2/transactionhistory?limit=10${query}`)).body.data;
  const first = await read('&page=1');
  const last = await read('&page=12');
  expect([first.hasNext, last.hasNext]).toEqual([true, false]);
  expect(last.allTransactions).toHaveLength(10);
  expect(last.openTransaction).toEqual(first.openTransaction);
  const [, statement] = (await phone.call('GET', '/v1/annual-statement')).body;
  const period = `&page=1&transactionFrom=${statement.startDate}&transactionTo=${statement.endDate}`;
  const { allTransactions } = await read(period);
  expect(
    allTransactions.every(
      ({ transactionDate }: { transactionDate: string }) => transactionDate.slice(0, 10) <= statement.endDate,
    ),
  ).toBe(true);
});

test('a snooze needs the signed agreement, moves the payments by four days and is possible only once', async () => {
  const phone = createPhone();
  await phone.signIn('niamh@varbo.example');
  const { openTransaction } = (await phone.call('GET', '/v2/transactionhistory?limit=10&page=1')).body.data;
  const [{ gpsTransactionId, dueDate }] = openTransaction;
  const snooze = () =>
    phone.call('POST', '/v3/loans/instalments/snooze', {
      body: {
        entireLoan: true,
        issuerTransactionReference: gpsTransactionId,
        rcaAgreementType: 'UK_RCA_INSTORE_FEES',
      },
    });
  const isAllowed = async () =>
    (await phone.call('GET', `/v3/loans/${gpsTransactionId}/snooze-allowed`)).body;
  expect(await isAllowed()).toBe(false);
  expect((await snooze()).body.description).toMatch(/sign/);
  const signature = {
    agreementType: 'UK_RCA_INSTORE_FEES',
    agreementVersion: '1.4.0',
    signature: 'Niamh Byrne',
    purchaseUnlockId: null,
  };
  await phone.call('PUT', '/agreement/signature', { body: signature });
  expect((await phone.call('GET', '/v3/loans/prior-snooze-config')).body.rcaSigned).toBe(true);
  expect(await isAllowed()).toBe(true);
  expect((await snooze()).status).toBe(200);
  const { transaction } = (await phone.call('GET', `/transactiondetail/${gpsTransactionId}`)).body.data;
  expect(Date.parse(transaction.dueDate) - Date.parse(dueDate)).toBe(4 * 86_400_000);
  expect(await isAllowed()).toBe(false);
});

test('a refund that is matched with a purchase leaves the list of refunds and comes off that purchase', async () => {
  const phone = createPhone();
  await phone.signIn('rosa@varbo.example');
  const list = async () => (await phone.call('GET', '/returns?type=pending')).body.data.returns;
  const { transactionId, retailer, matches } = (await list()).at(-1);
  expect(matches[0].retailer).toBe(retailer);
  const pair = { purchaseTransactionId: matches[0].transactionId, returnTransactionId: transactionId };
  await phone.call('POST', '/returns', { body: { matchReturns: [pair] } });
  expect(await list()).not.toContainEqual(expect.objectContaining({ transactionId }));
  const { transaction } = (await phone.call('GET', `/transactiondetail/${pair.purchaseTransactionId}`)).body
    .data;
  expect(transaction).toMatchObject({ status: 'PARTIAL_REFUNDED', returnAmount: 12.5 });
});

test('a refund can match any older purchase that cost at least as much, and its own shop is listed first', async () => {
  const phone = createPhone();
  await phone.signIn('rosa@varbo.example');
  const { returns } = (await phone.call('GET', '/returns?type=pending')).body.data;
  const named = returns.map(
    ({ retailer, matches }: { retailer: string; matches: { retailer: string }[] }) => [
      retailer,
      matches.map((match) => match.retailer),
    ],
  );
  expect(named).toEqual([
    ['Fellside Kit', ['Fellside Kit', 'Alder & Wren']],
    ['Alder & Wren', ['Alder & Wren']],
    ['Oakhollow', []],
    ['Stridewell', ['Stridewell', 'Alder & Wren', 'Fellside Kit']],
  ]);
});
