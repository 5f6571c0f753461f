import { createHash } from 'node:crypto';
import type { BotCheck } from './challenge/challengeRoutes.ts';
import type { Customer, DebitCard } from './customers/customer.ts';
import type { Fault } from './http/faults.ts';
import type { Pennies } from './money.ts';
import type { Bank } from './payments/testCards.ts';
import type { Time } from './time.ts';

/** Everything the back end remembers. */
export interface SandboxState {
  customers: Record<number, Customer>;
  sessions: Session[];
  deviceChecks: DeviceCheck[];
  oneTimeTokens: OneTimeToken[];
  usedBotTokens: string[];
  /** How the next checks for bots end. */
  botCheck: BotCheck;
  /** What went out by text message and e-mail, newest last. */
  messages: Message[];
  /** The bank's checks of payments and cards, also those that the customer has answered. */
  bankChecks: BankCheck[];
  /** Requests for access to a bank account, until the customer has agreed to them. */
  consents: Consent[];
  /** US customers' attempts to link a bank, until the bank is linked. */
  bankLinks: BankLink[];
  /** Requests to renew the access to a bank account, until the customer has answered on the bank's page. */
  renewals: Renewal[];
  statusPage: { incidents: Incident[]; maintenances: Incident[] };
  /** Each customer's live chat with support, by the customer's id. */
  conversations: Record<number, Conversation>;
  faults: Fault[];
  /** How many tokens and ids `issue` has given out. The count makes each one unique. */
  issued: number;
}

/** One sign-in. */
export interface Session {
  customerId: number;
  refreshToken: string;
  /** Missing until the device is trusted. */
  deviceToken?: string;
  accessTokens: { token: string; expiresAt: Time }[];
}

/** A new device that waits for the code sent to the customer. */
export interface DeviceCheck {
  guid: string;
  customerId: number;
  refreshToken: string;
}

export interface OneTimeToken {
  token: string;
  customerId: number;
  purpose: TokenPurpose;
}

export type TokenPurpose =
  'register' | 'apply' | 'accept' | 'sign' | 'sign in' | 'verify e-mail' | 'reset password';

export interface Message {
  to: string;
  text: string;
  /** A path of the app, or of this server. */
  link?: string;
}

export interface Conversation {
  messages: { from: 'customer' | 'support'; text: string }[];
  /** Support has written since the customer last looked. */
  isUnread: boolean;
}

export interface BankCheck {
  id: string;
  customerId: number;
  bank: Bank;
  task: BankTask;
  /** What the customer has said to the bank's question. */
  approved?: boolean;
}

/** What waits for the bank's yes. */
export type BankTask = { card: DebitCard } | { payments: Payment[] };

export interface Payment {
  purchaseId: string;
  amount: Pennies;
}

export interface Consent {
  token: string;
  customerId: number;
  institutionId: string;
  /** Where the bank's page sends the customer back to. */
  returnTo: string;
}

export interface BankLink {
  linkToken: string;
  customerId: number;
  /** The bank, once the customer has signed in there. */
  institutionId?: string;
  publicToken?: string;
}

export interface Renewal {
  token: string;
  customerId: number;
  consentId: string;
}

/** An incident or a maintenance, in the form in which the status page publishes it. */
export interface Incident {
  id: string;
  name: string;
  status: string;
  updated_at: Time;
  scheduled_for?: Time;
  components: { id: string; status: string }[];
  incident_updates: { body: string }[];
}

/** Gives a unique token or id. It looks random, but the same calls give the same ones in every run. */
export function issue(state: SandboxState, purpose: string): string {
  state.issued += 1;
  return createHash('sha256').update(`${purpose} ${state.issued}`).digest('hex').slice(0, 32);
}

export function findCustomer(state: SandboxState, emailId: string): Customer | undefined {
  const wanted = emailId.trim().toLowerCase();
  return Object.values(state.customers).find((customer) => customer.emailId === wanted);
}
