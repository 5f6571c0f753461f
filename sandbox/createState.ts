import { createPeople } from './people/createPeople.ts';
import type { SandboxState } from './state.ts';
import type { Time } from './time.ts';

/** What the back end remembers before anybody has done anything. */
export const createState = (now: Time): SandboxState => ({
  customers: Object.fromEntries(createPeople(now).map((customer) => [customer.id, customer])),
  sessions: [],
  deviceChecks: [],
  oneTimeTokens: [],
  usedBotTokens: [],
  botCheck: 'pass',
  messages: [],
  bankChecks: [],
  consents: [],
  bankLinks: [],
  renewals: [],
  statusPage: { incidents: [], maintenances: [] },
  conversations: {},
  faults: [],
  issued: 0,
});
