import { openAccount } from '../banks/bankAccounts.ts';
import type { BankAccount, Customer } from '../customers/customer.ts';
import { shopNamed } from '../retailers/catalogue.ts';
import { addDays, addHours, type Time } from '../time.ts';
import { bought, CREDIT_AGREEMENT, refunded } from './seeds.ts';

/** Somebody for whom nearly every screen has something to show. */
export const busyShopper = (self: Customer, today: Time): Partial<Customer> => ({
  plan: 'varbo-x-standard',
  creditLimit: 80_000,
  rewardPoints: 1_500,
  purchases: purchasesOf(self, today),
  visitedRetailers: ['Bytemoor', 'Panmate', 'Skylark Fares', 'Petra Vale'].map((name) => shopNamed(name).id),
  signatures: [CREDIT_AGREEMENT],
  bankAccounts: accountsOf(self, today),
  declines: [
    { id: 'D1', amount: 6_400, retailerName: 'Corner Shop', reason: 'MDR0009', at: addHours(today, -30) },
    { id: 'D2', amount: 92_000, retailerName: 'Oakhollow', reason: 'MDR0005', at: addHours(today, -200) },
  ],
  approvals: [{ id: 'A1', retailerName: 'Railwren', amount: 1_250 }],
  friends: [
    { firstName: 'Maya', lastName: 'Cole', status: 'COMPLETED' },
    { firstName: 'Tom', lastName: 'Birch', status: 'COMPLETED' },
    { firstName: 'Ines', lastName: 'Lund', status: 'IN_PROGRESS' },
    { firstName: 'Raj', lastName: 'Anand', status: 'COMPLETED' },
    { firstName: 'Sofia', lastName: 'Marsh', status: 'IN_PROGRESS' },
    { firstName: 'Noah', lastName: 'Penn', status: 'IN_PROGRESS' },
    { firstName: 'Ada', lastName: 'Quill', status: 'COMPLETED' },
  ],
});

function purchasesOf(self: Customer, today: Time): Customer['purchases'] {
  return bought(
    self,
    today,
    [2, 'Alder & Wren', 74.99],
    [3, 'Hollybush Market', 31.75, { product: 'payInOne', credit: 500 }],
    [6, 'Slow Kettle', 18.4, { product: 'payInOne' }],
    [11, '', 58.2],
    [16, 'Stridewell', 96, {}, refunded(today, 3_000, 10)],
    [26, 'Sofa Meridian', 245, { product: 'payIn4Over3m25dwn' }],
    [39, 'Fellside Kit', 133.33],
    [60, 'Copperclasp', 42],
    [80, 'Solemade', 65.5, {}, refunded(today, 1_500, 70)],
    [90, 'Lowfold Audio', 120, {}, refunded(today, 12_000, 85)],
  );
}

/** One active account, three under one consent that expires soon, one that has expired and one that was revoked. */
function accountsOf(self: Customer, today: Time): BankAccount[] {
  const account = (number: number, bank: string, more?: Partial<BankAccount>): BankAccount => ({
    ...openAccount(self, number, bank, addDays(today, -20)),
    ...more,
  });
  const shared = { consentId: `consent-${self.id}-2`, accessEndsAt: addDays(today, 6), confirmsAtBank: true };
  return [
    account(1, 'harbour-mutual'),
    account(2, 'coalport-bank', shared),
    account(3, 'coalport-bank', { ...shared, type: 'SAVINGS' }),
    account(4, 'coalport-bank', { ...shared, type: 'CREDIT_CARD' }),
    account(5, 'millstone-bank', { accessEndsAt: addDays(today, -12) }),
    account(6, 'fen-and-marsh', {
      status: 'Revoked',
      institutionId: undefined,
      sortCode: '',
      accountNumber: '',
    }),
  ];
}
