import { COUNTRIES } from '../countries.ts';
import type { Customer } from '../customers/customer.ts';
import { customerAt } from '../customers/customerAt.ts';
import { type Answer, refuse } from '../http/answers.ts';
import type { Call, Routes } from '../http/routes.ts';
import type { Session } from '../state.ts';
import { findSession } from './sessions.ts';

/** The answer to a call that has changed the customer's record, together with the new record. */
interface Change {
  customer: Customer;
  answer: Answer;
}

export const changed = (customer: Customer, answer: Answer): Change => ({ customer, answer });

type CustomerRoute = (customer: Customer, call: Call) => Answer | Change;

/** Routes for signed-in customers. Each is given the customer whose access token the request carries. */
export function forCustomer(routes: Record<string, CustomerRoute>): Routes {
  return Object.fromEntries(
    Object.entries(routes).map(([route, handle]) => [
      route,
      (call: Call) => {
        const result = handle(signedInCustomer(call), call);
        if (!('customer' in result)) return result;
        call.state.customers[result.customer.id] = result.customer;
        return result.answer;
      },
    ]),
  );
}

export function signedInSession({ headers, state, now }: Call): Session {
  const [, bearer = ''] = /^Bearer (\S+)$/.exec(headers.authorization ?? '') ?? [];
  return findSession(state, bearer, now) ?? refuse(401, 'unauthorised', 'Your session has ended');
}

function signedInCustomer(call: Call): Customer {
  const { customerId } = signedInSession(call);
  const customer = call.state.customers[customerId];
  if (!customer) throw new Error(`A session belongs to the unknown customer ${customerId}`);
  if (COUNTRIES[customer.country].host !== call.country) {
    refuse(403, 'wrong-country', 'This customer lives at the host of another country');
  }
  return customerAt(customer, call.now);
}
