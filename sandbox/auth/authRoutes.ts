import { COUNTRIES } from '../countries.ts';
import { createCustomer } from '../customers/createCustomer.ts';
import type { Customer } from '../customers/customer.ts';
import { Stage } from '../customers/stages.ts';
import { type Answer, data, json, refuse } from '../http/answers.ts';
import { filled, flag, oneOf, optional, readBody, text } from '../http/readBody.ts';
import type { Call, Routes } from '../http/routes.ts';
import { findCustomer, type SandboxState, type Session } from '../state.ts';
import { startDeviceCheck } from './deviceRoutes.ts';
import { forCustomer } from './forCustomer.ts';
import { issueToken } from './oneTimeTokens.ts';
import { pushIdentityOf } from './pushIdentity.ts';
import { issueAccessToken, openSession, TOKEN_LIFETIME } from './sessions.ts';
import { checkSignature } from './signature.ts';

const SUSPENDED = 'You are suspended by admin.Please contact to varbo admin.';
const WRONG_CREDENTIALS = 'Wrong email or password';

export const authRoutes: Routes = {
  'POST /customer-api/auth0/signin': signIn,
  'POST /customer-api/auth0/signup': signUp,
  'POST /customer-api/auth0/renew-accesstoken': renew,
  ...forCustomer({
    'GET /customer-api/customer-detail': (customer) =>
      data({
        customer: { customerId: customer.id, emailId: customer.emailId, dra: customer.inCollection },
        ...pushIdentityOf(customer),
      }),
  }),
};

function signIn(call: Call): Answer {
  const { state, now } = call;
  checkSignature('/customer-api/auth0/signin', call);
  const { emailId, password, deviceToken, uiToken } = readBody(call.body, {
    emailId: filled,
    password: text,
    deviceToken: optional(text),
    skipOtpSend: flag,
    uiToken: text,
  });
  takeBotToken(state, uiToken);
  const customer = findCustomer(state, emailId);
  if (!customer || customer.closed) return refuse(400, 'invalid-credentials', WRONG_CREDENTIALS);
  if (COUNTRIES[customer.country].host !== call.country) refuse(400, 'ERR_AUTH0_500', WRONG_CREDENTIALS);
  if (customer.password !== password) refuse(400, 'invalid-credentials', WRONG_CREDENTIALS);
  if (customer.suspended) return json({ error: { displayMessage: SUSPENDED, errorCode: 'suspended' } });

  const device = customer.devices.find(({ token }) => token === deviceToken);
  const session = openSession(state, customer.id, device?.token);
  const answer = {
    ...sessionAnswer(customer, session),
    expireDeviceToken: Boolean(deviceToken) && !device,
  };
  if (!device && needsTrustedDevice(customer)) {
    return data({ ...answer, ...startDeviceCheck(state, customer, session.refreshToken) });
  }
  return data({ ...answer, accessToken: firstToken(state, customer, session, now) });
}

/** Whether a new device needs a code. Customers who are still signing up, and have no trusted device, need none. */
function needsTrustedDevice({ stage, devices }: Customer): boolean {
  return stage === Stage.DONE || devices.length > 0;
}

/**
 * An unfinished registration gets no access token. If its next step is to sign the agreement, it gets a token for that.
 */
function firstToken(state: SandboxState, customer: Customer, session: Session, now: string): string {
  if (customer.stage === Stage.DONE) return issueAccessToken(state, session, now);
  return customer.stage === Stage.SIGNATURE ? issueToken(state, customer.id, 'sign') : '';
}

function signUp(call: Call): Answer {
  const { state, now } = call;
  checkSignature('/customer-api/auth0/signup', call);
  const { emailId, password, uiToken, inviteCode } = readBody(call.body, {
    emailId: filled,
    password: filled,
    termsAndConditions: oneOf(true),
    newsletter: flag,
    inviteCode: optional(text),
    uiToken: text,
    deviceToken: optional(text),
  });
  takeBotToken(state, uiToken);
  if (findCustomer(state, emailId)) {
    refuse(400, 'email-in-use', 'There is an account with this email address already. Log in instead.');
  }
  const customer = createCustomer({
    id: Math.max(...Object.keys(state.customers).map(Number)) + 1,
    country: call.country,
    emailId,
    password,
    registeredAt: now,
    stage: Stage.PHONE,
    invitedBy: inviteCode ?? undefined,
  });
  state.customers[customer.id] = customer;
  const session = openSession(state, customer.id);
  return data({ ...sessionAnswer(customer, session), ...pushIdentityOf(customer) });
}

/** The token from a solved bot check is good for one request. An app that runs no such check sends an empty token. */
function takeBotToken(state: SandboxState, token: string): void {
  if (token === '') return;
  if (state.usedBotTokens.includes(token)) refuse(403, 'bot-token-used', 'Please try again');
  state.usedBotTokens.push(token);
}

function sessionAnswer(customer: Customer, { refreshToken }: Session) {
  const { id, stage, firstName, lastName, dateOfBirth, address } = customer;
  const { addressLine1: buildingNumber, addressLine2: street, city, postalCode } = address;
  return {
    accessToken: '',
    refreshToken,
    expiresIn: TOKEN_LIFETIME,
    registrationStageId: stage,
    customerId: id,
    contactData: firstName
      ? { firstName, lastName, dateOfBirth, address: { buildingNumber, street, city, postalCode } }
      : undefined,
  };
}

/** Gives a new access token, but only to the customer and the device that the session belongs to. */
function renew({ state, body, now }: Call): Answer {
  const { emailId, refreshToken, deviceToken } = readBody(body, {
    emailId: filled,
    refreshToken: filled,
    deviceToken: filled,
  });
  const session = state.sessions.find((each) => each.refreshToken === refreshToken);
  const customer = findCustomer(state, emailId);
  if (!session || customer?.id !== session.customerId || deviceToken !== session.deviceToken) {
    return refuse(400, 'session-over', 'Your session has ended. Please log in again.');
  }
  const accessToken = issueAccessToken(state, session, now);
  // No new refresh token: the one that was sent stays good.
  return data({ accessToken, refreshToken: undefined, expiresIn: TOKEN_LIFETIME });
}
