import { signedInSession } from '../auth/forCustomer.ts';
import { issueToken, takeToken } from '../auth/oneTimeTokens.ts';
import { pushIdentityOf } from '../auth/pushIdentity.ts';
import { findSessionOf, issueAccessToken, TOKEN_LIFETIME, trustDevice } from '../auth/sessions.ts';
import type { Customer } from '../customers/customer.ts';
import { readHome, sentAddress } from '../customers/homeAddress.ts';
import { planOf } from '../customers/plans.ts';
import { Stage } from '../customers/stages.ts';
import { type Answer, data, done, json, refuse } from '../http/answers.ts';
import { filled, flag, listOf, number, readBody, text } from '../http/readBody.ts';
import type { Call, Routes } from '../http/routes.ts';
import { ONE_TIME_CODE, sendCode, sendVerificationLink } from '../messages.ts';
import { issue, type SandboxState, type Session, type TokenPurpose } from '../state.ts';
import { dayOf } from '../time.ts';
import { decide } from './creditDecision.ts';

/** The steps of a sign-up. New customers get an access token only once credit is granted. */
export const registrationRoutes: Routes = {
  'POST /customer-api/sendotp': ({ state, body }) => {
    const { customerId, customerContact } = readBody(body, {
      customerId: number,
      customerContact: filled,
      countryCode: filled,
      isResend: flag,
      silent: flag,
    });
    const customer = newCustomer(state, customerId);
    state.customers[customer.id] = { ...customer, contactNumber: customerContact };
    sendCode(state, customerContact);
    return json({ message: 'A code is on its way' });
  },

  'POST /customer-api/verifyotp': ({ state, body }) => {
    const { customerId, otp } = readBody(body, { customerId: number, otp: text, silent: flag });
    const customer = newCustomer(state, customerId);
    if (otp !== ONE_TIME_CODE) refuse(400, '406', 'That code is not right. Please check it and try again.');
    state.customers[customer.id] = { ...customer, stage: Stage.PERSONAL_DETAILS };
    return json({ message: 'The code is right' });
  },

  'POST /customer-api/register': register,
  'POST /customer-api/submitcustomer/{token}': apply,
  'POST /customer-api/complete-onboarding/{customerId}': completeOnboarding,
  'POST /customer-api/verifytoken/{token}': verifyToken,
};

function newCustomer(state: SandboxState, customerId: number): Customer {
  const customer = state.customers[customerId];
  if (!customer || customer.stage === Stage.DONE) {
    return refuse(400, 'unknown-application', 'We could not find your application. Please sign up again.');
  }
  return customer;
}

/** In the US the request comes through the vault, which adds the social security number. */
function register(call: Call): Answer {
  const { state, body, country, vault } = call;
  const { customerWaitId, firstName, lastName, dob, address } = readBody(body, {
    customerWaitId: number,
    countryCode: filled,
    firstName: filled,
    lastName: filled,
    dob: filled,
    address: listOf(sentAddress),
  });
  if (country === 'US') {
    readBody(body, { nationalId: filled });
    if (!vault)
      refuse(403, 'vault-only', 'A social security number travels through the card-data vault only');
  }
  const customer: Customer = {
    ...newCustomer(state, customerWaitId),
    firstName,
    lastName,
    dateOfBirth: dayOf(dob),
    ...readHome(address[0], country),
  };
  state.customers[customer.id] = customer;
  return json({
    status: 200,
    data: {
      accessToken: issueToken(state, customer.id, 'register'),
      customer: { customerWaitId: customer.id },
      ...pushIdentityOf(customer),
    },
  });
}

/** Decides on the application for credit. Customers who get credit sign an agreement next, except in the US. */
function apply({ state, params, origin }: Call): Answer {
  const { customerId } = takeToken(state, params.token, ['apply']);
  const customer = newCustomer(state, customerId);
  const { page, stage, plan, campaign, identity = customer.identity } = decide(customer.lastName);
  state.customers[customer.id] = {
    ...customer,
    stage: stage === Stage.SIGNATURE && customer.country === 'US' ? Stage.INTRODUCTION : stage,
    plan,
    identity,
    creditLimit: plan ? planOf(plan).firstLimit : 0,
  };
  return data({
    redirectUrl: `${origin}/site${page}`,
    token: plan ? issueToken(state, customerId, 'accept') : '',
    product: plan && { productLineCode: plan, utmProductLineName: campaign },
  });
}

/**
 * Completes the registration, and gives a new token to sign in with at each call. The call needs the customer's access
 * token, except at the stage `INTRODUCTION`: customers who sign in again at that stage get none.
 */
function completeOnboarding(call: Call): Answer {
  const { state, params, headers, origin } = call;
  const customer = state.customers[Number(params.customerId)];
  const isAllowed = headers.authorization
    ? signedInSession(call).customerId === customer?.id
    : customer?.stage === Stage.INTRODUCTION && findSessionOf(state, customer.id);
  if (!customer || !isAllowed)
    return refuse(403, 'unknown-application', 'We could not find your application');
  if (customer.stage === Stage.SIGNATURE) refuse(400, 'not-signed', 'Please sign your agreement first');
  if (customer.stage !== Stage.DONE) sendVerificationLink(state, customer);
  state.customers[customer.id] = { ...customer, stage: Stage.DONE };
  return data({ redirectUrl: `${origin}/site/welcome/${issueToken(state, customer.id, 'sign in')}` });
}

/** What verifying a token leads to, by the token's purpose. The app sends every kind to the same route. */
const PROOFS: Partial<Record<TokenPurpose, (call: Call, customer: Customer) => Answer>> = {
  register: ({ state }, { id }) => data({ accessToken: issueToken(state, id, 'apply') }),
  accept: (call, customer) => data(renewedBearer(call, sessionOf(call, customer))),
  sign: (call, customer) => data(renewedBearer(call, sessionOf(call, customer))),
  'sign in': (call, customer) => {
    const session = sessionOf(call, customer);
    const device = trustDevice(call.state, customer, session, issue(call.state, 'device'));
    return data({
      ...renewedBearer(call, session),
      customer: { emailId: customer.emailId },
      deviceToken: device.token,
      deviceGuid: device.guid,
    });
  },
  'verify e-mail': ({ state }, customer) => {
    state.customers[customer.id] = { ...customer, emailVerified: true };
    return done();
  },
};

function verifyToken(call: Call): Answer {
  const { state, params, query } = call;
  const purposes = Object.keys(PROOFS) as TokenPurpose[];
  const signsIn = query.get('signIn') === '1';
  const { customerId, purpose } = takeToken(
    state,
    params.token,
    purposes.filter((each) => (each === 'sign in') === signsIn),
  );
  const customer = state.customers[customerId];
  const prove = PROOFS[purpose];
  return customer && prove ? prove(call, customer) : refuse(400, 'invalid-token', 'This account is closed');
}

function sessionOf({ state }: Call, { id }: Customer): Session {
  return (
    findSessionOf(state, id) ?? refuse(400, 'session-over', 'Your session has ended. Please log in again.')
  );
}

const renewedBearer = ({ state, now }: Call, session: Session) => ({
  accessToken: issueAccessToken(state, session, now),
  expiresIn: TOKEN_LIFETIME,
});
