import { createState } from '../createState.ts';
import { customerAt } from '../customers/customerAt.ts';
import { done, exactJson, json, refuse } from '../http/answers.ts';
import type { Fault } from '../http/faults.ts';
import {
  type Check,
  filled,
  flag,
  listOf,
  number,
  optional,
  readBody,
  record,
  text,
} from '../http/readBody.ts';
import type { Routes } from '../http/routes.ts';
import { payWithCard } from '../purchases/cardPayment.ts';
import { findCustomer, type Incident, type SandboxState } from '../state.ts';

const isFault = record({
  call: optional(filled),
  times: optional(number),
  delay: optional(number),
  status: optional(number),
  loseAnswer: optional(flag),
  expireTokens: optional(flag),
}) as Check<Fault>;

const isIncident = record({
  id: filled,
  name: filled,
  status: text,
  updated_at: filled,
  components: listOf(record({ id: filled, status: filled })),
  incident_updates: listOf(record({ body: filled })),
}) as Check<Incident>;

/** Switches with which tests and developers cause what they want to see, such as a failed call or an outage. */
export const controlRoutes: Routes = {
  'POST /sandbox/reset': ({ state, now }) => {
    Object.assign(state, createState(now));
    return done();
  },

  'POST /sandbox/faults': ({ state, body }) => {
    state.faults.push(readBody({ fault: body }, { fault: isFault }).fault);
    return done();
  },

  'POST /sandbox/status-page': ({ state, body }) => {
    state.statusPage = readBody(body, { incidents: listOf(isIncident), maintenances: listOf(isIncident) });
    return done();
  },

  /** The text messages and e-mails that went out. */
  'GET /sandbox/messages': ({ state }) => exactJson(state.messages),

  /** Sets a customer's credit limit to `limit` pounds, euros or dollars. */
  'POST /sandbox/credit-limit': ({ state, body }) => {
    const { emailId, limit } = readBody(body, { emailId: filled, limit: number });
    const customer = findSomebody(state, emailId);
    state.customers[customer.id] = { ...customer, creditLimit: Math.round(limit * 100) };
    return done();
  },

  /** A till somewhere charges a customer's Varbo card. */
  'POST /sandbox/card-payments': ({ state, body, now }) => {
    const { emailId, amount, retailerId, retailerName } = readBody(body, {
      emailId: filled,
      amount: number,
      retailerId: optional(number),
      retailerName: optional(text),
    });
    const customer = findSomebody(state, emailId);
    const place = { retailerId: retailerId ?? undefined, retailerName: retailerName ?? undefined };
    const payer = payWithCard(customerAt(customer, now), { ...place, amount: Math.round(amount * 100) }, now);
    state.customers[customer.id] = payer;
    return json({ accepted: payer.purchases.length > customer.purchases.length });
  },
};

const findSomebody = (state: SandboxState, emailId: string) =>
  findCustomer(state, emailId) ?? refuse(404, 'unknown-customer', `Nobody is called ${emailId}`);
