import { put, takeEvery } from 'typed-redux-saga';
import { setBearer } from '@/api/bearer';
import { expireAccessTokens, issueAccessToken, trustDevice } from '@/sandbox/auth/sessions';
import { ONE_TIME_CODE } from '@/sandbox/messages';
import { saveDeviceTokenInfo } from '@/session/secureEntries';
import { navigationRef } from '@/shared/navigation/navigation';
import { renewTokenRequest } from '@/state/auth/actions';
import { fetchCustomerDetails } from '@/state/customer/actions';
import {
  editValidatePhone,
  editVerifyOtp,
  fetchCustomerPermissions,
  updatePersonalDetails,
} from '@/state/settings/actions';
import { signInAs } from '@/testing/sandboxAnswers';
import { startSagas } from '@/testing/startSagas';
import { watchCustomerSagas } from '../customer/customerSagas';
import { watchSettingsSagas } from './settingsSagas';

jest.mock('@/platform/keyStore');

const EMAIL = 'amelia@varbo.example';

describe('the profile', () => {
  const routes: unknown[] = [];
  beforeEach(() => {
    routes.length = 0;
    jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
    jest.spyOn(navigationRef, 'canGoBack').mockReturnValue(true);
    jest.spyOn(navigationRef, 'goBack').mockImplementation(() => routes.push('back'));
    jest.spyOn(navigationRef, 'dispatch').mockImplementation((action) => {
      if (typeof action === 'object') routes.push((action.payload as { name: string }).name);
    });
  });

  /** Signed in on a device that the customer has confirmed. */
  function startTrusted() {
    const amelia = signInAs(EMAIL);
    const { token, guid } = trustDevice(amelia.sandbox.state, amelia.customer, amelia.session, 'device-7');
    const trust = () => saveDeviceTokenInfo(EMAIL, token, guid);
    function* renewSession() {
      yield* takeEvery(renewTokenRequest.start, function* () {
        const accessToken = issueAccessToken(amelia.sandbox.state, amelia.session, new Date().toISOString());
        setBearer(accessToken);
        yield* put(renewTokenRequest.success({ accessToken, expiresIn: 1 }));
      });
    }
    const app = startSagas([watchSettingsSagas, watchCustomerSagas, trust, renewSession], amelia);
    return { ...app, backEnd: amelia.sandbox.state };
  }

  test('shows a new name, and which fields can be changed', async () => {
    const app = startTrusted();
    app.dispatch(updatePersonalDetails.start({ preferredName: 'Amy' }));
    await app.until(fetchCustomerDetails.success);
    app.dispatch(fetchCustomerPermissions.start({ emailId: EMAIL }));
    await app.until(fetchCustomerPermissions.success);
    expect(app.getState()).toMatchObject({
      customer: { customerDetails: { preferredName: 'Amy' } },
      settings: { customerPermissions: ['HOME_ADDRESS', 'CONTACT_NUMBER'] },
    });
    expect(routes).toEqual(['PERSONAL_DETAILS_UPDATED']);
  });

  test('takes each change from a trusted device, even if the access token has expired', async () => {
    const app = startTrusted();
    const change = { contactNumber: '7700900999', email: EMAIL, silent: true };
    for (const [operation, start] of [
      [fetchCustomerPermissions, fetchCustomerPermissions.start({ emailId: EMAIL })],
      [updatePersonalDetails, updatePersonalDetails.start({ preferredName: 'Amy' })],
      [editValidatePhone, editValidatePhone.start({ ...change, isResend: false })],
      [editVerifyOtp, editVerifyOtp.start({ ...change, otp: ONE_TIME_CODE })],
    ] as const) {
      expireAccessTokens(app.backEnd);
      await app.carryOut(start, operation);
    }
    expect(app.getState().settings.customerPermissions).toEqual(['HOME_ADDRESS', 'CONTACT_NUMBER']);
  });

  test('is saved after the customer has left its screen, and does not lead them away from the new one', async () => {
    const screen = (key: string) => ({ getCurrentRoute: () => ({ key }) }) as never;
    const current = jest.spyOn(navigationRef, 'current', 'get').mockReturnValue(screen('name'));
    const app = startTrusted();
    app.dispatch(updatePersonalDetails.start({ preferredName: 'Amy' }));
    current.mockReturnValue(screen('help'));
    await app.until(fetchCustomerDetails.success);
    expect(app.getState().customer.customerDetails?.preferredName).toBe('Amy');
    expect(routes).toEqual([]);
    current.mockRestore();
  });

  test('takes a new phone number only with the code that was sent to it', async () => {
    const app = startTrusted();
    const change = { contactNumber: '7700900999', email: EMAIL, silent: true };
    app.dispatch(editValidatePhone.start({ ...change, isResend: false }));
    await app.until(editValidatePhone.success);

    app.dispatch(editVerifyOtp.start({ ...change, otp: '000000' }));
    const { payload } = await app.until(editVerifyOtp.error);
    expect(payload).toMatchObject({ statusCode: 403, silent: true, additionalData: { isWrongOTP: true } });
    expect(routes).toEqual([]);

    app.dispatch(editVerifyOtp.start({ ...change, otp: ONE_TIME_CODE }));
    await app.until(fetchCustomerDetails.success);
    expect(app.getState().customer.customerDetails?.contactNumber).toBe('7700900999');
    expect(routes).toEqual(['back', 'PERSONAL_DETAILS_UPDATED']);
  });

  const home = {
    addressLine1: '2 Elm Street',
    addressLine2: ' ',
    city: 'Leeds',
    state: null,
    country: { id: '826' },
    postalCode: 'LS1 1AA',
  };

  const phone = { contactNumber: '7700900999', email: EMAIL, silent: true };

  test('shows what was saved, even if it cannot be fetched again', async () => {
    const app = startTrusted();
    const held = () => app.getState().customer.customerDetails;
    await app.carryOut(fetchCustomerDetails.start(), fetchCustomerDetails);
    await app.carryOut(editValidatePhone.start({ ...phone, isResend: false }), editValidatePhone);

    app.backEnd.faults.push({ call: 'GET /customer-api/customer', times: 2, status: 500 });
    const failure = { success: fetchCustomerDetails.error };
    const address = { ...home, addressLine2: 'Hyde Park' };
    await app.carryOut(updatePersonalDetails.start({ preferredName: 'Amy', address }), failure);
    await app.carryOut(editVerifyOtp.start({ ...phone, otp: ONE_TIME_CODE }), failure);
    const shown = held();

    await app.carryOut(fetchCustomerDetails.start(), fetchCustomerDetails);
    expect(shown).toMatchObject({ ...held() });
  });

  test.each([
    [
      'name and address',
      updatePersonalDetails,
      updatePersonalDetails.start({ preferredName: 'Amy', address: home }),
    ],
    ['phone number', editVerifyOtp, editVerifyOtp.start({ ...phone, otp: ONE_TIME_CODE })],
  ])(
    'takes a new %s as saved if only the answer got lost, but not if the back end failed to save it',
    async (_, operation, change) => {
      const app = startTrusted();
      app.dispatch(editValidatePhone.start({ ...phone, isResend: false }));
      await app.until(editValidatePhone.success);
      const fault = { call: 'PATCH /customer-api/customers/self-update', times: 1 };

      app.backEnd.faults.push({ ...fault, status: 500 });
      app.dispatch(change);
      await app.until(operation.error);
      expect(routes).toEqual([]);

      app.backEnd.faults.push({ ...fault, loseAnswer: true });
      app.dispatch(change);
      await app.until(operation.success);
      expect(routes).toContain('PERSONAL_DETAILS_UPDATED');
    },
  );

  test.each([
    [{ status: 400, data: { error: { errorCode: '406' } } }, true],
    [{ status: 500, data: {} }, false],
  ])(
    'shows a toast if the check of a code fails, but not if the code is wrong: %j',
    async (answer, isWrongOTP) => {
      const app = startSagas([watchSettingsSagas, watchCustomerSagas], {
        answers: {
          'PATCH /customer-api/customers/self-update': answer,
          'GET /customer-api/customer': 'no answer',
        },
      });
      app.dispatch(editVerifyOtp.start({ contactNumber: '1', email: EMAIL, otp: '1', silent: true }));
      const { payload } = await app.until(editVerifyOtp.error);
      expect(payload).toMatchObject({ statusCode: answer.status, additionalData: { isWrongOTP } });
      expect(Object(payload).silent === true).toBe(isWrongOTP);
    },
  );
});
