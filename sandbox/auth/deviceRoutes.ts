import { COUNTRIES } from '../countries.ts';
import type { Customer } from '../customers/customer.ts';
import { type Answer, data, json, refuse } from '../http/answers.ts';
import { filled, readBody, text } from '../http/readBody.ts';
import type { Call, Routes } from '../http/routes.ts';
import { ONE_TIME_CODE, sendCode } from '../messages.ts';
import { findCustomer, issue, type SandboxState } from '../state.ts';
import { issueAccessToken, trustDevice } from './sessions.ts';

/** A customer's new device is trusted once they have entered the code that was sent to their phone. */
export const deviceRoutes: Routes = {
  'POST /customer-api/device/token': confirmDevice,
  'POST /customer-api/auth0/resendotp/{deviceGuid}': resendCode,
};

export function startDeviceCheck(state: SandboxState, customer: Customer, refreshToken: string) {
  const guid = issue(state, 'device check');
  state.deviceChecks.push({ guid, customerId: customer.id, refreshToken });
  sendCode(state, customer.contactNumber);
  return {
    deviceGuid: guid,
    lastFour: customer.contactNumber.slice(-4),
    countryCode: COUNTRIES[customer.country].callingCode,
    sentOtp: true,
  };
}

function confirmDevice({ state, body, now }: Call): Answer {
  const { email, otp, deviceGuid } = readBody(body, { email: filled, otp: text, deviceGuid: filled });
  const check = state.deviceChecks.find(({ guid }) => guid === deviceGuid);
  const session = state.sessions.find(({ refreshToken }) => refreshToken === check?.refreshToken);
  const customer = findCustomer(state, email);
  if (!check || !session || customer?.id !== check.customerId) {
    return refuse(400, 'device-check-over', 'This code has run out. Please log in again.');
  }
  if (otp !== ONE_TIME_CODE)
    refuse(400, 'wrong-code', 'That code is not right. Please check it and try again.');
  state.deviceChecks = state.deviceChecks.filter((each) => each !== check);
  const device = trustDevice(state, customer, session, deviceGuid);
  return json({ deviceToken: device.token, accessToken: issueAccessToken(state, session, now) });
}

function resendCode({ state, params }: Call): Answer {
  const check = state.deviceChecks.find(({ guid }) => guid === params.deviceGuid);
  const customer = check && state.customers[check.customerId];
  if (!customer) return refuse(400, 'device-check-over', 'This code has run out. Please log in again.');
  state.deviceChecks = state.deviceChecks.filter((each) => each !== check);
  return data(startDeviceCheck(state, customer, check.refreshToken));
}
