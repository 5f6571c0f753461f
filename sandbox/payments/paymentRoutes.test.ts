import { createPhone } from '../testing/createPhone.ts';

type Phone = ReturnType<typeof createPhone>;
const VAULT = '/gb.vgs.api-eu-ew1-prod./customer-api';

async function linkCard(phone: Phone, cardNumber: string) {
  const [session] = phone.state.sessions;
  return phone.ask('POST', `${VAULT}/v2/cards/save`, {
    headers: { authorization: `Bearer ${session?.accessTokens[0]?.token}` },
    body: {
      nameOnCard: 'Chloe Marsh',
      cardNumber,
      cardExpDate: '09/30',
      cardCvvNumber: '123',
      differentAddress: false,
      billingAddress: {
        addressLine1: '4 Lanternmaker Row',
        city: 'Bristol',
        postalCode: 'BS1 9ZZ',
        countryCode: 'GB',
      },
      additionalInfo: { browserInfo: { IP: '0.0.0.0' } },
    },
  });
}

const readCard = async (phone: Phone) => (await phone.call('GET', '/card-detail')).body.data?.cardNumber;

test.each([
  ['4111111111111111', { status: 201 }, '************1111'],
  ['4111111111111152', { status: 'REJECTED', code: '306' }, undefined],
])('the card %s is linked or refused at once', async (number, answer, linked) => {
  const phone = createPhone();
  await phone.signIn('kate@varbo.example');
  expect((await linkCard(phone, number)).body).toEqual(answer);
  expect(await readCard(phone)).toBe(linked);
});

test('a card whose bank asks for approval is linked once the customer approves', async () => {
  const phone = createPhone();
  await phone.signIn('kate@varbo.example');
  const { status, threeDs } = (await linkCard(phone, '4111111111111129')).body;
  expect([status, threeDs.pageType, await readCard(phone)]).toEqual(['PENDING', 'URL', undefined]);
  const { pathname } = new URL(threeDs.redirectUrl);
  expect((await phone.ask('POST', pathname, { body: { approved: true } })).body.status).toBe('Success');
  expect(await readCard(phone)).toBe('************1129');
  expect((await phone.call('GET', '/v2/spend')).body.isCardDelinkedDueToStolenOrBlacklisted).toBe(false);
});

test("the full card number is given only in exchange for the details of the customer's own card", async () => {
  const phone = createPhone();
  await phone.signIn('kate@varbo.example');
  const { image, cardValid, ...card } = (await phone.call('GET', '/virtualcarddetail')).body.data;
  const { pathname } = new URL(image);
  expect((await phone.ask('GET', pathname)).text).toMatch(/^<svg/);

  const [session] = phone.state.sessions;
  const headers = { authorization: `Bearer ${session?.accessTokens[0]?.token}` };
  const reveal = (body: object) => phone.ask('POST', `${VAULT}/re-generate-card`, { headers, body });
  expect((await reveal(card)).body.data.PAN).toMatch(/^\d{16}$/);
  expect((await reveal({ ...card, publicToken: 'card-1001' })).status).toBe(403);
});

test('a payment goes through after a check of the device, which no other customer can complete', async () => {
  const phone = createPhone();
  await phone.signIn('chloe@varbo.example');
  const overdue = async () => (await phone.call('GET', '/transactiondetail')).body.data.totalOverdueAmount;
  const owed = await overdue();
  expect(owed).toBeGreaterThan(0);
  await linkCard(phone, '4111111111111137').then(({ body }) => verify('/v2/cards/save/device-verify', body));

  const [{ customerLedgerId }] = (await phone.call('GET', '/v2/transactionhistory?limit=10&page=1')).body.data
    .openTransaction;
  const pay = (paymentAmount: string) =>
    phone.call('POST', '/payment-service/v1/multi-pay', {
      body: {
        paymentAmount,
        customerLedgers: [{ ledgerId: customerLedgerId, instalmentsToPay: 1 }],
        browserInfo: { IP: '0.0.0.0' },
      },
    });
  expect((await pay('1.00')).status).toBe(400);
  const { body } = await pay(owed.toFixed(2));
  expect([body.threeDs.pageType, await overdue()]).toEqual(['HTML_HIDDEN', owed]);

  await phone.signIn('felix@varbo.example');
  const path = '/payment-service/v1/pay-now/three-ds/device-verify';
  expect((await verify(path, body)).status).toBe(404);
  await phone.signIn('chloe@varbo.example');
  expect((await verify(path, body)).body.status).toBe('CREATED');
  expect(await overdue()).toBe(0);

  function verify(
    to: string,
    { saleReference, threeDs }: { saleReference: string; threeDs: { token: string } },
  ) {
    return phone.call('POST', to, { body: { saleReference, threeDSReference: threeDs.token } });
  }
});

test("a payment through the vault needs the card's security code, or approval in the phone's wallet", async () => {
  const phone = createPhone();
  await phone.signIn('wes@varbo.example');
  const [session] = phone.state.sessions;
  const headers = { authorization: `Bearer ${session?.accessTokens[0]?.token}` };
  const pay = (more: object) =>
    phone.ask('POST', `${VAULT}/v3/pay-now`, {
      headers,
      body: {
        customerLedgerId: phone.state.customers[session?.customerId ?? 0]?.purchases[0]?.ledgerId,
        paymentAmount: '5.00',
        source: 'CUSTOM',
        browserInfo: { IP: '0.0.0.0' },
        ...more,
      },
    });
  const token = { paymentData: { version: 'EC_v1' }, transactionIdentifier: 'abc' };
  const eWalletDto = { ewallet: true, ewalletType: 'applepay', ewalletPaymentObj: { token } };
  expect((await pay({})).status).toBe(400);
  expect((await pay({ cvvToken: '123' })).body.status).toBe('PENDING');
  expect((await pay({ eWalletDto })).body.status).toBe('CREATED');
});
