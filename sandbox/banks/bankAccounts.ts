import type { ConnectedBankAccount } from '../../state/openBanking/types.ts';
import { raiseLimit } from '../customers/creditLimit.ts';
import type { BankAccount, Customer } from '../customers/customer.ts';
import { addDays, type Time } from '../time.ts';
import { bankLogoOf, INSTITUTIONS } from './institutions.ts';

export const ACCESS_DAYS = 90;
const EXPIRING_DAYS = 14;

/** How much connecting a bank raises the credit limit, up to `HIGHEST_LIMIT`. `WITHOUT_RAISE` doesn't raise it. */
const RAISE = 20_000;
const WITHOUT_RAISE = 'tallyho-money';

const daysLeft = ({ accessEndsAt }: BankAccount, now: Time): number =>
  Math.ceil((Date.parse(accessEndsAt) - Date.parse(now)) / 86_400_000);

const isActive = (account: BankAccount, now: Time): boolean =>
  account.status === 'Active' && account.accessEndsAt > now;

export const isExpiring = (account: BankAccount, now: Time): boolean =>
  isActive(account, now) && daysLeft(account, now) <= EXPIRING_DAYS;

/** Whether a bank is connected. One whose access has expired still counts, since the customer can renew it. */
export const isBankConnected = ({ bankAccounts }: Customer): boolean =>
  bankAccounts.some(({ status }) => status === 'Active');

export function describeAccount(
  account: BankAccount,
  origin: string,
  now: Time,
): Omit<ConnectedBankAccount, 'key'> {
  const { consentId, status, type, institutionId, name, sortCode, accountNumber, connectedAt } = account;
  return {
    consentId,
    status: status === 'Active' && !isActive(account, now) ? 'Expired' : status,
    accountAccessExpiring: isExpiring(account, now),
    accountType: type,
    iconUrl: institutionId ? bankLogoOf(institutionId, origin) : '',
    institutionName: name,
    sortCode,
    accountNumber,
    connectedDate: connectedAt,
    expirationDays: daysLeft(account, now),
  };
}

/** A bank account as it is when the customer has just connected it. `number` counts the customer's accounts. */
export const openAccount = (
  { id, country }: Pick<Customer, 'id' | 'country'>,
  number: number,
  institutionId: string,
  now: Time,
): BankAccount => ({
  consentId: `consent-${id}-${number}`,
  status: 'Active',
  type: 'CURRENT',
  institutionId,
  name: INSTITUTIONS[institutionId] ?? 'Your bank',
  // In the US it is a routing number.
  sortCode: country === 'US' ? '021200415' : '200415',
  accountNumber: String(41_000_000 + id * 10 + number),
  connectedAt: now,
  accessEndsAt: addDays(now, ACCESS_DAYS),
  confirmsAtBank: false,
});

export function connectBank(customer: Customer, institutionId: string, now: Time): Customer {
  const account = openAccount(customer, customer.bankAccounts.length + 1, institutionId, now);
  return raiseLimit(
    { ...customer, bankAccounts: [...customer.bankAccounts, account] },
    institutionId === WITHOUT_RAISE ? 0 : RAISE,
  );
}

export const changeConsent = (customer: Customer, id: string, change: Partial<BankAccount>): Customer => ({
  ...customer,
  bankAccounts: customer.bankAccounts.map((account) =>
    account.consentId === id ? { ...account, ...change } : account,
  ),
});

export const renewConsent = (customer: Customer, id: string, now: Time): Customer =>
  changeConsent(customer, id, { status: 'Active', accessEndsAt: addDays(now, ACCESS_DAYS) });
