import type { ConnectedBankAccount } from '../../state/openBanking/types.ts';
import { raiseLimit } from '../customers/creditLimit.ts';
import type { BankAccount, Customer } from '../customers/customer.ts';
import { addDays, type Time } from '../time.ts';
import { bankLogoOf, INSTITUTIONS } from './institutions.ts';

export const ACCESS_DAYS = 90;
const EXPIRING_DAYS = 14;

/** What a bank's own figures are worth to the customer's limit. */
const RAISE = 20_000;

const daysLeft = ({ accessEndsAt }: BankAccount, now: Time): number =>
  Math.ceil((Date.parse(accessEndsAt) - Date.parse(now)) / 86_400_000);

const isActive = (account: BankAccount, now: Time): boolean =>
  account.status === 'Active' && account.accessEndsAt > now;

export const isExpiring = (account: BankAccount, now: Time): boolean =>
  isActive(account, now) && daysLeft(account, now) <= EXPIRING_DAYS;

export const isBankConnected = ({ bankAccounts }: Customer, now: Time): boolean =>
  bankAccounts.some((account) => isActive(account, now));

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

export function connectBank(customer: Customer, institutionId: string, now: Time): Customer {
  const number = customer.bankAccounts.length + 1;
  const account: BankAccount = {
    consentId: `consent-${customer.id}-${number}`,
    status: 'Active',
    type: 'CURRENT',
    institutionId,
    name: INSTITUTIONS[institutionId] ?? 'Your bank',
    sortCode: '200415',
    accountNumber: String(41_000_000 + customer.id * 10 + number),
    connectedAt: now,
    accessEndsAt: addDays(now, ACCESS_DAYS),
    confirmsAtBank: false,
  };
  return raiseLimit({ ...customer, bankAccounts: [...customer.bankAccounts, account] }, RAISE);
}

export const changeConsent = (customer: Customer, id: string, change: Partial<BankAccount>): Customer => ({
  ...customer,
  bankAccounts: customer.bankAccounts.map((account) =>
    account.consentId === id ? { ...account, ...change } : account,
  ),
});
