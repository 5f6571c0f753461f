import { changed, forCustomer } from '../auth/forCustomer.ts';
import { closeSessions } from '../auth/sessions.ts';
import { type Answer, data, done, json, refuse } from '../http/answers.ts';
import { filled, listOf, optional, readBody, text } from '../http/readBody.ts';
import type { Call } from '../http/routes.ts';
import { ONE_TIME_CODE, sendCode, sendVerificationLink } from '../messages.ts';
import { owing } from '../purchases/purchase.ts';
import type { Customer } from './customer.ts';
import { describeCustomer, describePlan } from './describeCustomer.ts';
import { readHome, sentAddress } from './homeAddress.ts';
import { describeLimitBuilder } from './limitBuilder.ts';
import { PROMOTIONS } from './promotion.ts';

export const profileRoutes = forCustomer({
  'GET /customer-api/customer': (customer, { now }) => data(describeCustomer(customer, now)),
  'GET /customer-api/customer-plan': (customer, { now }) => data(describePlan(customer, now)),
  'GET /customer-api/limit-builder': (customer, { now }) => json(describeLimitBuilder(customer, now)),
  'GET /customer-api/referrals/referees': listFriends,

  'GET /customer-api/customers/self-update/permissions': ({ devices, permissions }, { headers }) => {
    const isKnown = devices.some(({ token }) => token === headers['x-device-token']);
    return data({ permissions: isKnown ? permissions : [] });
  },

  'PATCH /customer-api/customers/self-update': (customer, call) => {
    const isPhoneChange = Object.hasOwn(call.body ?? {}, 'contactNumber');
    return changed(isPhoneChange ? changePhone(customer, call) : changeNames(customer, call), done());
  },

  'POST /customer-api/auth0/otp': (customer, { state, body }) => {
    const { contactNumber, deviceToken, deviceGuid } = readBody(body, {
      contactNumber: filled,
      deviceToken: optional(text),
      deviceGuid: optional(text),
    });
    checkDevice(customer, deviceToken, deviceGuid);
    sendCode(state, contactNumber);
    return changed(
      { ...customer, nextContactNumber: contactNumber },
      json({ message: 'A code is on its way' }),
    );
  },

  'POST /customer-api/v2/customer/tags': (customer, { body }) =>
    changed({ ...customer, tags: readBody(body, { tags: listOf(text) }).tags }, done()),

  'POST /customer-api/resend-verification-email': (customer, { state }) => {
    if (customer.emailVerified) {
      refuse(400, 'customer-email-already-verified', 'Your email address is verified already');
    }
    sendVerificationLink(state, customer);
    return done();
  },

  /** A GET, and yet it closes the account. */
  'GET /customer-api/customer-delete-by-user': (customer, { state }) => {
    if (customer.purchases.some((purchase) => owing(purchase) > 0)) {
      refuse(400, 'open-purchases', 'Please pay off your purchases before you close your account');
    }
    closeSessions(state, customer.id);
    return changed({ ...customer, closed: true }, done());
  },
});

function changePhone(customer: Customer, { headers, body }: Call): Customer {
  const { contactNumber } = readBody(body, { contactNumber: filled });
  checkDevice(customer, headers['x-device-token'], headers['x-device-guid']);
  const isRight = headers['x-one-time-password'] === ONE_TIME_CODE;
  if (!isRight || contactNumber !== customer.nextContactNumber) {
    refuse(403, '406', 'That code is not right. Please check it and try again.');
  }
  return { ...customer, contactNumber, nextContactNumber: undefined };
}

/** Only a trusted device may change the phone number, since one-time codes are sent to it. */
function checkDevice({ devices }: Customer, token?: string | null, guid?: string | null): void {
  if (!devices.some((device) => device.token === token && device.guid === guid)) {
    refuse(400, 'unknown-device', 'We do not know this device. Please log in again.');
  }
}

function changeNames(customer: Customer, { body, country }: Call): Customer {
  const { preferredName, address } = readBody(body, { preferredName: text, address: optional(sentAddress) });
  if (!address) return { ...customer, preferredName };
  if (!customer.permissions.includes('HOME_ADDRESS')) {
    refuse(403, 'not-permitted', 'Please contact us to change your address');
  }
  return { ...customer, preferredName, ...readHome(address, country) };
}

/** A friend who was invited is listed once their name is known. */
function listFriends(customer: Customer, { state, query, country }: Call): Answer {
  const invited = Object.values(state.customers)
    .filter(({ invitedBy, firstName }) => invitedBy === customer.inviteCode && firstName)
    .map(({ firstName, lastName, purchases }) => ({
      firstName,
      lastName,
      status: purchases.length > 0 ? 'COMPLETED' : 'IN_PROGRESS',
    }));
  const all = [...customer.friends, ...invited];
  const page = Number(query.get('page'));
  const limit = Number(query.get('limit'));
  const shown = all.slice(page * limit, (page + 1) * limit);
  return json({
    data: shown.map((friend) => ({ ...friend, referrerValue: PROMOTIONS[country].referrerValue })),
    pageInfo: { hasMore: all.length > (page + 1) * limit, currentPage: page },
  });
}
