import { clearAuthHeaders } from '@/api/bearer';
import { told } from '@/platform/journal';
import { VGSFieldType } from '@/platform/vault/fieldKinds';
import { createSandbox } from '@/sandbox/createSandbox';
import { ONE_TIME_CODE } from '@/sandbox/messages';
import { initMixpanel } from '@/services/analytics';
import { watchAuthRenewTokenSagas } from '@/session/renewTokenSagas';
import { AgreementType } from '@/shared/domain/purchase';
import { goBack, navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { fetchCustomerSpend } from '@/state/customer/actions';
import {
  beforeOnboarding,
  completeSignUp,
  registerEmail,
  sendPersonalDetails,
  sendSocialSecurityNumber,
  setPersonalDetails,
  validatePhone,
  verifyOtp,
} from '@/state/signUp/actions';
import { fetchAgreement, sendCustomerSignatureDetails } from '@/state/spend/agreements/actions';
import { typedHome } from '@/testing/fixtures';
import { answerFromSandbox } from '@/testing/sandboxAnswers';
import { startSagas } from '@/testing/startSagas';
import { typeIntoVault } from '@/testing/vaultAnswers';
import { watchCustomerSagas } from '../customer/customerSagas';
import { watchSpendSagas } from '../spend/spendSagas';
import { watchSignUpSagas } from './signUpSagas';

jest.mock('@/shared/navigation/navigation');
jest.mock('@/platform/keyStore');
jest.mock('@/platform/documents');

const { entries: secrets } =
  jest.requireMock<typeof import('@/platform/__mocks__/keyStore')>('@/platform/keyStore');
const EMAIL = 'nora@example.com';

afterEach(clearAuthHeaders);

/** Somebody new has given their e-mail address, phone number and the code sent to it. */
async function signUp() {
  await initMixpanel(undefined, 'token');
  const answers = answerFromSandbox(createSandbox({ now: () => new Date() }));
  const app = startSagas([watchSignUpSagas, watchSpendSagas, watchCustomerSagas, watchAuthRenewTokenSagas], {
    answers,
  });
  const credentials = { emailId: EMAIL, password: 'correct horse', termsAndConditions: true };
  const account = registerEmail.start({ ...credentials, newsletter: false, inviteCode: null, uiToken: '' });
  await app.carryOut(account, registerEmail);
  const { customerId } = app.getState().signUp;
  const phone = { customerContact: '7700900123', countryCode: '44', isResend: false };
  await app.carryOut(validatePhone.start({ customerId, silent: true, ...phone }), validatePhone);
  await app.carryOut(verifyOtp.start({ customerId, otp: ONE_TIME_CODE, silent: true }), verifyOtp);
  const register = (lastName: string) =>
    app.carryOut(
      sendPersonalDetails.start({
        address: [typedHome],
        countryCode: '44',
        customerWaitId: customerId,
        dob: '1992-04-12',
        firstName: 'Nora',
        lastName,
      }),
      sendPersonalDetails,
    );
  return { ...app, register };
}

test('a new customer gets credit, signs the agreement and is signed in on a trusted device', async () => {
  const app = await signUp();
  expect(goBack).toHaveBeenCalled();
  expect(navigate).toHaveBeenLastCalledWith(RouteNames.PERSONAL_DETAILS);

  await app.register('Lund');
  await app.until(completeSignUp.success);
  await app.until(fetchAgreement.success);
  expect(app.getState()).toMatchObject({
    signUp: { product: { productLineCode: 'varbo-keystone' } },
    spend: { rcaAgreement: 'file:///documents/UK_RCA_INSTORE_FEES.pdf' },
  });
  expect(app.actions.some(beforeOnboarding.start.match)).toBe(false);

  const [agreement] = app.getState().signUp.agreements?.agreements ?? [];
  const signatureData = {
    agreementType: AgreementType.UK_RCA_INSTORE_FEES,
    agreementVersion: agreement?.agreementVersion ?? '',
    signature: 'Nora Lund',
    purchaseUnlockId: null,
  };
  await app.carryOut(sendCustomerSignatureDetails.start({ signatureData }), sendCustomerSignatureDetails);
  await app.carryOut(beforeOnboarding.start(), fetchCustomerSpend);
  expect([...secrets.keys()]).toContain('826_noraexample.comDEVICE_TOKEN');
  expect(told('attribution', 'logEvent').at(-1)?.[0]).toBe('production_app_sign_up_complete');
});

test.each([
  ['Refused', RouteNames.INELIGIBLE],
  ['Blocked', RouteNames.INELIGIBLE],
  ['Review', RouteNames.ACCEPTED],
])('an application that ends as "%s" leads to %s, without a session', async (lastName, screen) => {
  const app = await signUp();
  await app.register(lastName);
  await app.until(completeSignUp.error);
  expect(navigate).toHaveBeenLastCalledWith(screen);
  expect(app.getState().auth.token).toBeUndefined();
});

test('in the US the vault adds the social security number, and sends nothing until it is valid', async () => {
  const app = startSagas([watchSignUpSagas], { state: { signUp: { socureUUID: 'risk-1' } } });
  const details = { firstName: 'Ann', customerWaitId: 7 };
  app.dispatch(setPersonalDetails(details as never));
  const answers = [
    { status: 400, body: { message: 'We could not find your application.' } },
    { status: 200, body: { status: 200, data: { accessToken: 'register-1' } } },
  ];
  const send = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    const { status, body } = answers.shift() ?? { status: 500, body: {} };
    return { status, ok: status === 200, text: async () => JSON.stringify(body) } as Response;
  });
  const outcome = async (number: string) => {
    app.actions.length = 0;
    const take = typeIntoVault('nationalId', VGSFieldType.ssn, number);
    app.dispatch(sendSocialSecurityNumber.start());
    await Promise.race([
      app.until(sendSocialSecurityNumber.success),
      app.until(sendSocialSecurityNumber.error),
    ]);
    take();
    return app.actions.find(sendSocialSecurityNumber.error.match)?.payload;
  };
  expect(await outcome('123')).toMatchObject({ silent: true, additionalData: { isRefused: true } });
  expect(send).not.toHaveBeenCalled();
  expect(await outcome('123-45-6789')).toEqual({ message: 'We could not find your application.' });
  expect(await outcome('123-45-6789')).toBeUndefined();
  expect(JSON.parse(String(send.mock.calls[1]?.[1]?.body))).toEqual({
    ...details,
    sessionId: 'risk-1',
    nationalId: '123-45-6789',
  });
  expect(app.actions).toContainEqual(completeSignUp.start({ accessToken: 'register-1' }));
  app.stop();
  send.mockRestore();
});
