import { openAccount } from '../banks/bankAccounts.ts';
import type { Country } from '../countries.ts';
import type { Customer, DebitCard } from '../customers/customer.ts';
import { Stage } from '../customers/stages.ts';
import { snooze } from '../purchases/purchase.ts';
import { shopNamed } from '../retailers/catalogue.ts';
import { addDays, type Time } from '../time.ts';
import { busyShopper } from './busyShopper.ts';
import { oftenRefunded } from './oftenRefunded.ts';
import { bought, CREDIT_AGREEMENT, debitCard, everySixthDay, monthFrom } from './seeds.ts';

/** All people here have the same password. */
export const PASSWORD = 'Varbo-1234';

export interface Person {
  name: string;
  country: Country;
  /** What the list that is printed at the start says about this person. */
  is: string;
  /** What sets them apart from somebody who has just finished signing up. */
  has?: (self: Customer, today: Time) => Partial<Customer>;
}

const ready = (self: Customer): Partial<Customer> => ({
  emailVerified: true,
  debitCard: debitCard(`${self.firstName} ${self.lastName}`, self.registeredAt),
});

export const PEOPLE: Person[] = [
  {
    name: 'Amelia Hart',
    country: 'GB',
    is: 'shops often: purchases in every state, rewards, refunds, a bank connected',
    has: (self, today) => ({ ...ready(self), ...busyShopper(self, today) }),
  },
  {
    name: 'Ben Okafor',
    country: 'GB',
    is: 'new: no card, no purchase, email address and identity still to prove',
    has: () => ({ identity: { required: true, byWorkflow: false }, bankNewsSeen: false }),
  },
  {
    name: 'Chloe Marsh',
    country: 'GB',
    is: 'has missed a payment: can only pay at once',
    has: (self, today) => ({
      ...ready(self),
      debitCard: debitCard(self.firstName, self.registeredAt, { refusesSince: addDays(today, -9) }),
      purchases: bought(self, today, [20, 'Alder & Wren', 84.5], [70, 'Whiskworth', 36]),
    }),
  },
  {
    name: 'Dev Patel',
    country: 'GB',
    is: 'owes for long: looked after by the collection agency',
    has: (self, today) => ({
      ...ready(self),
      inCollection: true,
      debitCard: debitCard(self.firstName, self.registeredAt, {
        bank: 'refuses',
        refusesSince: addDays(today, -120),
      }),
      purchases: bought(self, today, [140, 'Oakhollow', 320], [128, 'Bytemoor', 199.99]),
    }),
  },
  {
    name: 'Ella Frost',
    country: 'GB',
    is: 'has snoozed one purchase and can snooze another',
    has: (self, today) => ({
      ...ready(self),
      signatures: [CREDIT_AGREEMENT],
      purchases: bought(
        self,
        today,
        [5, 'Spokeshire', 149.99],
        [8, 'Quiltmoor', 90, {}, (purchase) => snooze(purchase, true)],
      ),
    }),
  },
  {
    name: 'Felix Moreno',
    country: 'GB',
    is: 'has bought a hundred and twenty things',
    has: (self, today) => ({
      ...ready(self),
      plan: 'varbo-x-standard',
      creditLimit: 100_000,
      signatures: [CREDIT_AGREEMENT],
      purchases: bought(self, today, ...everySixthDay(120)),
    }),
  },
  { name: 'Grace Lin', country: 'GB', is: 'suspended', has: () => ({ suspended: true }) },
  {
    name: 'Harry Stone',
    country: 'GB',
    is: 'has a card that is unlocked for a shop',
    has: (self, today) => ({
      ...ready(self),
      signatures: [CREDIT_AGREEMENT],
      unlock: {
        reference: 'HarryStoneUnlockedHisCard0000001',
        retailerId: shopNamed('Trundle Cases').id,
        departmentId: 1,
        channel: 'ONLINE',
        product: 'payIn4Over6w25dwn',
        withRewards: false,
        autoBilling: true,
        expiresAt: addDays(today, 30),
      },
    }),
  },
  {
    name: 'Iris Bell',
    country: 'GB',
    is: 'has a small limit and pays half at once',
    has: (self) => ({ ...ready(self), plan: 'varbo-sprout', creditLimit: 20_000 }),
  },
  {
    name: 'Jack Reed',
    country: 'GB',
    is: 'has an account that is still being set up',
    has: (self) => ({ ...ready(self), plan: undefined, accountSetupOngoing: true }),
  },
  {
    name: 'Kate Winter',
    country: 'GB',
    is: 'reported her debit card stolen',
    has: () => ({ emailVerified: true, cardDelinked: true }),
  },
  {
    name: 'Liam Drake',
    country: 'GB',
    is: 'has to link his debit card again and to prove his identity in a workflow',
    has: (self) => ({
      ...ready(self),
      debitCard: debitCard(self.firstName, self.registeredAt, { enrolled: false }),
      identity: { required: true, byWorkflow: true },
    }),
  },
  {
    name: 'Niamh Byrne',
    country: 'IE',
    is: 'lives in Ireland, two bank accounts connected',
    has: (self, today) => ({
      ...ready(self),
      purchases: bought(self, today, [12, 'Dewfield', 48]),
      bankAccounts: [
        openAccount(self, 1, 'harbour-mutual', addDays(today, -20)),
        openAccount(self, 2, 'bridgewater-savings', addDays(today, -130)),
      ],
    }),
  },
  {
    name: 'Olivia Carter',
    country: 'US',
    is: 'shops in the US',
    has: (self, today) => ({
      ...ready(self),
      rewardPoints: 820,
      purchases: bought(self, today, [4, 'Latch & Roam', 210], [31, 'Lapwise', 89.95], [75, 'Cardtable', 40]),
    }),
  },
  {
    name: 'Parker Hayes',
    country: 'US',
    is: 'pays by hand in the US and has missed two payments: can buy nothing',
    has: (self, today) => ({
      ...ready(self),
      purchases: bought(self, today, [32, 'Pocketwave', 160, { collectedSince: undefined }]),
    }),
  },
  { name: 'Quinn Avery', country: 'US', is: 'new in the US: no card, no purchase' },
  {
    name: 'Riley Brooks',
    country: 'US',
    is: 'pays half at once in the US, two bank accounts connected',
    has: (self, today) => ({
      ...ready(self),
      plan: 'varbo-sprout',
      creditLimit: 20_000,
      bankAccounts: [
        openAccount(self, 1, 'alderman-bank', addDays(today, -20)),
        openAccount(self, 2, 'harbour-mutual', addDays(today, -130)),
      ],
    }),
  },
  {
    name: 'Sadie Flores',
    country: 'US',
    is: 'can shop online only',
    has: (self) => ({ ...ready(self), inStoreAvailable: false }),
  },
  {
    name: 'Mina Clarke',
    country: 'GB',
    is: "hasn't signed the credit agreement yet: refunds of every kind, two purchases to approve",
    has: (self, today) => ({ ...ready(self), ...oftenRefunded(self, today) }),
  },
  {
    name: 'Rosa Lane',
    country: 'GB',
    is: 'has refunds to match: two that may belong to one purchase, and one that belongs to none',
    has: (self, today) => ({
      ...ready(self),
      purchases: bought(
        self,
        today,
        [9, 'Alder & Wren', 84.5],
        [12, 'Fellside Kit', 52],
        [17, 'Stridewell', 31],
      ),
      returns: [
        { id: 'R1', retailerName: 'Fellside Kit', amount: 4_500, at: addDays(today, -2) },
        { id: 'R2', retailerName: 'Alder & Wren', amount: 6_000, at: addDays(today, -3) },
        { id: 'R3', retailerName: 'Oakhollow', amount: 32_000, at: addDays(today, -4) },
        { id: 'R4', retailerName: 'Stridewell', amount: 1_250, at: addDays(today, -5) },
      ],
    }),
  },
  {
    name: 'Tara Voss',
    country: 'GB',
    is: 'has a debit card that runs out next month',
    has: (self, today) => ({
      ...ready(self),
      debitCard: debitCard(self.firstName, self.registeredAt, { expiry: monthFrom(today, 1) }),
      purchases: bought(self, today, [50, 'Quiltmoor', 64]),
    }),
  },
  {
    name: 'Umar Reyes',
    country: 'US',
    is: 'has a debit card that has run out',
    has: (self, today) => ({
      ...ready(self),
      debitCard: debitCard(self.firstName, self.registeredAt, { expiry: monthFrom(today, -2) }),
    }),
  },
  {
    name: 'Vera Holm',
    country: 'GB',
    is: "isn't shown her credit limit on the dashboard",
    has: (self) => ({ ...ready(self), limitHidden: true }),
  },
  ...unfinished({
    Wait: [Stage.ON_WAITLIST, 'on the waiting list'],
    Welcome: [Stage.WELCOME, 'on the waiting list, welcomed'],
    Phone: [Stage.PHONE, 'signing up: phone number next'],
    Details: [Stage.PERSONAL_DETAILS, 'signing up: personal details next'],
    Card: [Stage.CARD, 'signing up: at a step that the app does not know'],
    Blocked: [Stage.BLOCKED, 'blocked while signing up'],
    Intro: [Stage.INTRODUCTION, 'signing up: credit granted, introduction next'],
    Refused: [Stage.NOT_ELIGIBLE, 'refused credit'],
    Review: [Stage.IN_REVIEW, 'waiting for a decision'],
    Mail: [Stage.EMAIL_VERIFICATION, 'signing up: at another step that the app does not know'],
    Sign: [Stage.SIGNATURE, 'signing up: agreement to sign'],
  }),
  {
    name: 'Device Signer',
    country: 'GB',
    is: 'signing up on a second device: code, then agreement to sign',
    has: () => ({ stage: Stage.SIGNATURE, devices: [{ token: 'first-phone', guid: 'first-phone' }] }),
  },
  payer('Wes Adair', 'GB', 'has a bank that asks before it pays', { bank: 'asks' }),
  payer('Xena Birch', 'GB', 'has a bank that asks on its own site', { bank: 'asks on its site' }),
  payer('Yara Dunn', 'GB', 'has a bank that looks at the device before it pays', { bank: 'checks device' }),
  payer('Zane Ellis', 'GB', 'has a bank that looks at the device, then asks', {
    bank: 'checks device and asks',
  }),
  payer('Blake Hardy', 'US', 'has a US bank that looks at the device, then asks', {
    bank: 'checks device and asks',
  }),
  payer('Hugo Finch', 'GB', 'has to link his debit card again before it pays', { enrolled: false }),
  {
    name: 'Ivy Grant',
    country: 'GB',
    is: 'has to prove her identity before she pays',
    has: (self, today) => ({ ...owing(self, today), identity: { required: true, byWorkflow: false } }),
  },
  {
    name: 'Nina Shaw',
    country: 'GB',
    is: 'may change neither her phone number nor her address, and lives in a flat',
    has: (self) => ({
      ...ready(self),
      permissions: [],
      address: {
        addressLine1: 'Flat 5, Hemp House, 8',
        addressLine2: 'Old Ropewalk',
        city: 'Bristol',
        postalCode: 'BS1 9ZY',
      },
    }),
  },
  {
    name: 'Nora Field',
    country: 'GB',
    is: 'gave access to a bank account, and that has ended',
    has: (self, today) => ({
      ...ready(self),
      bankAccounts: [openAccount(self, 1, 'harbour-mutual', addDays(today, -95))],
    }),
  },
  {
    name: 'Gwen Tully',
    country: 'GB',
    is: 'can do nothing more for a higher credit limit',
    has: (self) => ({ ...ready(self), hasNoLimitTasks: true }),
  },
  {
    name: 'Theo Marlow',
    country: 'US',
    is: 'has to prove his identity in the US, where the first photo is refused',
    has: (self) => ({ ...ready(self), identity: { required: true, byWorkflow: false, refusesPhoto: true } }),
  },
];

/** Somebody with a missed payment and another purchase to pay, and with the debit card that `card` describes. */
function payer(name: string, country: Country, is: string, card: Partial<DebitCard>): Person {
  return { name, country, is, has: (self, today) => owing(self, today, card) };
}

/** A missed payment, and another purchase to pay. */
const owing = (self: Customer, today: Time, card: Partial<DebitCard> = {}): Partial<Customer> => ({
  emailVerified: true,
  debitCard: debitCard(`${self.firstName} ${self.lastName}`, self.registeredAt, {
    ...card,
    refusesSince: addDays(today, -9),
  }),
  purchases: bought(self, today, [20, 'Alder & Wren', 84.5], [5, 'Quiltmoor', 64]),
});

function unfinished(stages: Record<string, [Stage, string]>): Person[] {
  return Object.entries(stages).map(([firstName, [stage, is]]) => ({
    name: `${firstName} Newman`,
    country: 'GB',
    is,
    has: () => ({ stage }),
  }));
}

export const emailOf = ({ name }: Pick<Person, 'name'>): string =>
  `${name.split(' ')[0]?.toLowerCase()}@varbo.example`;
