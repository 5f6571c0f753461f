import { ONE_TIME_CODE } from '../messages.ts';
import { createPhone } from '../testing/createPhone.ts';

const HOMES = {
  GB: {
    addressLine1: '3 Old Ropewalk',
    addressLine2: ' ',
    city: 'Bristol',
    postalCode: 'BS1 9ZY',
    country: { id: '826' },
  },
  US: {
    addressLine1: '5 Juniper Terrace',
    addressLine2: null,
    city: 'Austin',
    postalCode: '78700',
    country: { id: '840' },
  },
};

async function register(country: 'GB' | 'US', lastName: string) {
  const phone = createPhone({ country });
  const emailId = 'robin@example.com';
  const { customerId, refreshToken } = (
    await phone.call('POST', '/auth0/signup', {
      headers: phone.sign('/customer-api/auth0/signup'),
      body: {
        emailId,
        password: 'Robin-1234',
        termsAndConditions: true,
        newsletter: false,
        inviteCode: 'FRIEND1001',
        uiToken: '',
        deviceToken: null,
      },
    })
  ).body.data;
  const contact = {
    customerId,
    customerContact: '7700900123',
    countryCode: '44',
    isResend: false,
    silent: true,
  };
  await phone.call('POST', '/sendotp', { body: contact });
  await phone.call('POST', '/verifyotp', { body: { customerId, otp: ONE_TIME_CODE, silent: true } });
  const details = {
    customerWaitId: customerId,
    countryCode: '44',
    firstName: 'Robin',
    lastName,
    dob: '1990-12-31',
    address: [HOMES[country]],
    ...(country === 'US' && { nationalId: '123-45-6789' }),
  };
  const vault = '/us.vgs.api-na-ue1-prod./customer-api/register';
  const registered =
    country === 'US'
      ? await phone.ask('POST', vault, { headers: { 'content-type': 'application/json' }, body: details })
      : await phone.call('POST', '/register', { body: details });
  const verify = async (token: string, query = '') =>
    (await phone.call('POST', `/verifytoken/${token}${query}`)).body.data;
  const { accessToken } = await verify(registered.body.data.accessToken);
  const applied = (await phone.call('POST', `/submitcustomer/${accessToken}`, { body: {} })).body.data;
  return { phone, emailId, customerId, refreshToken, verify, applied };
}

test('a new customer signs the agreement, is let in and stays signed in on this device', async () => {
  const { phone, emailId, customerId, refreshToken, verify, applied } = await register('GB', 'Sprout');
  expect(applied.product).toEqual({ productLineCode: 'varbo-sprout', utmProductLineName: 'varbo-keystone' });
  phone.setBearer((await verify(applied.token)).accessToken);

  const complete = () => phone.call('POST', `/complete-onboarding/${customerId}`, { body: {} });
  expect((await complete()).status).toBe(400);
  const listAgreements = async () =>
    (await phone.call('GET', '/v2/agreements/requires-signature')).body.agreements;
  const [agreement] = await listAgreements();
  const pdf = await phone.call('GET', agreement.url.replace('/customer-api', ''));
  expect(Buffer.from(pdf.text).toString('latin1')).toMatch(/^%PDF-[\s\S]*Robin Sprout/);
  const signature = {
    agreementType: agreement.agreementSignatureType,
    agreementVersion: agreement.agreementVersion,
    signature: 'Robin Sprout',
    purchaseUnlockId: null,
  };
  await phone.call('PUT', '/agreement/signature', { body: signature });
  expect(await listAgreements()).toBeNull();

  const { redirectUrl } = (await complete()).body.data;
  const [token] = /\w{8}(-\w{4}){3}-\w{12}/.exec(redirectUrl) ?? [''];
  const { deviceToken, accessToken } = await verify(token, '?signIn=1');
  phone.setBearer(accessToken);
  expect((await phone.call('GET', '/v2/spend')).body).toMatchObject({
    availableToSpend: 200,
    hasActivePaymentCard: false,
  });
  const renewed = await phone.call('POST', '/auth0/renew-accesstoken', {
    body: { emailId, refreshToken, deviceToken },
  });
  expect(renewed.status).toBe(200);
});

test('a new customer in the US has no agreement to sign, and registers through the card-data vault', async () => {
  const { phone, verify, applied } = await register('US', 'Jones');
  phone.setBearer((await verify(applied.token)).accessToken);
  expect((await phone.call('GET', '/v2/agreements/requires-signature')).body.agreements).toBeNull();
});

test('a blurred photo of an identity document is refused, and the next photo passes', async () => {
  const { phone, emailId, verify, applied } = await register('US', 'Blurred');
  phone.setBearer((await verify(applied.token)).accessToken);
  const { id: applicantId } = (
    await phone.call('POST', '/idv/mobile/applicant', { body: { email: emailId } })
  ).body.data;
  const isRequired = async () => (await phone.call('GET', '/v2/spend')).body.idvRequired;
  for (const passes of [false, true]) {
    expect(await isRequired()).toBe(true);
    const check = { applicantId, documentId: 'document-1' };
    const { body } = await phone.call('POST', '/idv/submitCheck', { body: check });
    expect(body.data).toEqual({ reportPassed: passes });
  }
  expect(await isRequired()).toBe(false);
});

test.each([
  ['Refused', /\/ineligible/],
  ['Blocked', /\/blocked_registration/],
  ['Review', /\/accepted/],
])('a new customer with the last name %s gets no credit', async (lastName, page) => {
  const { applied } = await register('GB', lastName);
  expect(applied).toEqual({ redirectUrl: expect.stringMatching(page), token: '', product: null });
});

test('nobody can complete a registration without having signed in', async () => {
  const phone = createPhone();
  const intro = Object.values(phone.state.customers).find(({ firstName }) => firstName === 'Intro');
  const complete = () => phone.call('POST', `/complete-onboarding/${intro?.id}`, { body: {} });
  expect((await complete()).status).toBe(403);
  await phone.requestSignIn('intro@varbo.example');
  expect((await complete()).status).toBe(200);
});
