import type { UnknownAction } from '@reduxjs/toolkit';
import { initMixpanel } from '@/app/services/analytics';
import { told } from '@/platform/journal';
import { createSandbox } from '@/sandbox/createSandbox';
import { ONE_TIME_CODE } from '@/sandbox/messages';
import { clearAuthHeaders } from '@/session/http/bearer';
import { watchAuthRenewTokenSagas } from '@/session/renewTokenSagas';
import { AgreementType } from '@/shared';
import { goBack, navigate } from '@/shared/domain/navigation';
import { RouteNames } from '@/shared/domain/routeNames';
import { fetchCustomerSpend } from '@/state/customer/actions';
import {
  beforeOnboarding,
  completeSignUp,
  registerEmail,
  sendPersonalDetails,
  validatePhone,
  verifyOtp,
} from '@/state/signUp/actions';
import { AddressSource } from '@/state/signUp/types';
import { fetchAgreement, sendCustomerSignatureDetails } from '@/state/spend/actions';
import type { SentRequest } from '@/testing/backEndAnswers';
import { answerFromSandbox } from '@/testing/sandboxAnswers';
import { startSagas } from '@/testing/startSagas';
import { watchCustomerSagas } from '../customer/customerSagas';
import { watchSpendSagas } from '../spend/spendSagas';
import { watchSignUpSagas } from './signUpSagas';

jest.mock('@/shared/domain/navigation');
jest.mock('@/platform/keyStore');
jest.mock('@/platform/documents', () => ({
  documents: { save: async (_bytes: ArrayBuffer, name: string) => name, remove: async () => {} },
}));

const { entries: secrets } =
  jest.requireMock<typeof import('@/platform/__mocks__/keyStore')>('@/platform/keyStore');
const EMAIL = 'nora@example.com';
const DOWNLOAD = 'GET /gb.api-eu-ew1-prod./customer-api/agreement/uk-rca-instore-fees';

const home = {
  addressLine1: '4 Lanternmaker Row',
  addressLine2: null,
  city: 'Bristol',
  state: null,
  country: { id: '826' },
  postalCode: 'BS1 9ZZ',
  registrationStageId: 3,
  addressJson: null,
  label: null,
  street: null,
  buildingName: null,
  buildingNumber: null,
  subBuilding: null,
  source: AddressSource.MANUAL,
  addressQualityIndex: null,
  addressVerificationCode: null,
  geoAccuracy: null,
} as const;

afterEach(clearAuthHeaders);

/** Somebody new has given their e-mail address, phone number and the code sent to it. */
async function signUp() {
  await initMixpanel(undefined, 'token');
  const sandbox = createSandbox({ now: () => new Date() });
  /** The document's address names its host. */
  const download = async ({ path, query, headers }: SentRequest) => {
    const url = `http://localhost${path}?${new URLSearchParams(query)}`;
    const { status, body } = await sandbox.handle({ method: 'GET', url, headers });
    return { status, data: body };
  };
  const app = startSagas([watchSignUpSagas, watchSpendSagas, watchCustomerSagas, watchAuthRenewTokenSagas], {
    answers: { ...answerFromSandbox(sandbox), [DOWNLOAD]: download },
  });
  const carryOut = async (action: UnknownAction, { success }: { success: { type: string } }) => {
    app.dispatch(action);
    await app.until(success);
  };
  const credentials = { emailId: EMAIL, password: 'correct horse', termsAndConditions: true };
  const account = registerEmail.start({ ...credentials, newsletter: false, inviteCode: null, uiToken: '' });
  await carryOut(account, registerEmail);
  const { customerId } = app.getState().signUp;
  const phone = { customerContact: '7700900123', countryCode: '44', isResend: false };
  await carryOut(validatePhone.start({ customerId, silent: true, ...phone }), validatePhone);
  await carryOut(verifyOtp.start({ customerId, otp: ONE_TIME_CODE, silent: true }), verifyOtp);
  const register = (lastName: string) =>
    carryOut(
      sendPersonalDetails.start({
        address: [home],
        countryCode: '44',
        customerWaitId: customerId,
        dob: '1992-04-12',
        firstName: 'Nora',
        lastName,
      }),
      sendPersonalDetails,
    );
  return { ...app, carryOut, register };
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
    spend: { rcaAgreement: 'UK_RCA_INSTORE_FEES.pdf' },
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
