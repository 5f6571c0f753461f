import { clearAuthHeaders } from '@/api/bearer';
import { initMixpanel } from '@/app/services/analytics';
import { told } from '@/platform/journal';
import { createSandbox } from '@/sandbox/createSandbox';
import { ONE_TIME_CODE } from '@/sandbox/messages';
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
  validatePhone,
  verifyOtp,
} from '@/state/signUp/actions';
import { fetchAgreement, sendCustomerSignatureDetails } from '@/state/spend/agreements/actions';
import { typedHome } from '@/testing/fixtures';
import { answerFromSandbox } from '@/testing/sandboxAnswers';
import { startSagas } from '@/testing/startSagas';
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
