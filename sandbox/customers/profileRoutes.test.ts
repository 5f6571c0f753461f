import { ONE_TIME_CODE } from '../messages.ts';
import { createPhone } from '../testing/createPhone.ts';

test('changing a phone number needs a trusted device, and the code that was sent to the new number', async () => {
  const phone = createPhone();
  const { deviceToken, deviceGuid } = await phone.signIn('amelia@varbo.example');
  const change = (contactNumber: string, token: string, code: string) =>
    phone.call('PATCH', '/customers/self-update', {
      headers: { 'X-Device-Token': token, 'X-Device-Guid': deviceGuid, 'X-One-Time-Password': code },
      body: { contactNumber },
    });
  const body = { contactNumber: '7700900555', deviceToken, deviceGuid };
  expect((await phone.call('POST', '/auth0/otp', { body })).status).toBe(200);
  expect((await change('7700900555', 'another', ONE_TIME_CODE)).status).toBe(400);
  expect((await change('7700900555', deviceToken, '000000')).body.error.errorCode).toBe('406');
  expect((await change('7700900666', deviceToken, ONE_TIME_CODE)).status).toBe(403);
  expect((await change('7700900555', deviceToken, ONE_TIME_CODE)).status).toBe(200);
  expect((await phone.call('GET', '/customer')).body.data.contactNumber).toBe('7700900555');
});

test('the link in a verification e-mail verifies the address, and works only once', async () => {
  const phone = createPhone();
  await phone.signIn('ben@varbo.example');
  const resend = () => phone.call('POST', '/resend-verification-email');
  await resend();
  const { text: inbox } = await phone.ask('GET', '/mail/ben@varbo.example');
  const link = String(inbox).match(/verify_email(\/[^"]+)/)?.[1] ?? '';
  expect((await phone.call('GET', '/virtualcarddetail')).body.data.publicToken).toBeNull();
  expect((await phone.call('POST', `/verifytoken${link}`)).status).toBe(200);
  expect((await phone.call('POST', `/verifytoken${link}`)).status).toBe(400);
  expect((await phone.call('GET', '/virtualcarddetail')).body.data.publicToken).toBeTruthy();
  expect((await resend()).body.error.errorCode).toBe('customer-email-already-verified');
});

test('an account is closed only when nothing is owed, and stays closed', async () => {
  const phone = createPhone();
  const close = () => phone.call('GET', '/customer-delete-by-user');
  await phone.signIn('niamh@varbo.example');
  expect((await close()).status).toBe(400);
  await phone.signIn('iris@varbo.example');
  expect((await close()).status).toBe(200);
  expect((await phone.call('GET', '/customer')).status).toBe(401);
  expect((await phone.requestSignIn('iris@varbo.example')).status).toBe(400);
});
