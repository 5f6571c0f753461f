import type { CustomerDetails, CustomerPlan } from '../../shared/domain/customerRecords.ts';
import { isBankConnected, isExpiring } from '../banks/bankAccounts.ts';
import { COUNTRIES } from '../countries.ts';
import { sum, toMajor } from '../money.ts';
import { isMissed, owing } from '../purchases/purchase.ts';
import type { Time } from '../time.ts';
import type { Customer } from './customer.ts';
import { LOAN_NAMES, planOf } from './plans.ts';
import { userHashesOf } from './userHashes.ts';

export function describeCustomer(customer: Customer, now: Time): CustomerDetails {
  const { id, country, address, bankAccounts } = customer;
  const { name, numericCode, callingCode } = COUNTRIES[country];
  return {
    customerId: id,
    firstName: customer.firstName,
    lastName: customer.lastName,
    preferredName: customer.preferredName,
    emailId: customer.emailId,
    contactNumber: customer.contactNumber,
    countryCode: callingCode,
    dob: customer.dateOfBirth,
    registrationDate: customer.registeredAt,
    address: [{ ...address, country: { name, numericCode } }],
    tags: customer.tags,
    inviteCode: customer.inviteCode,
    idvRequired: customer.identity.required,
    emailVerificationRequired: !customer.emailVerified,
    openBankingConnected: isBankConnected(customer),
    openBankingAllowed: true,
    openBankingAccountAccessExpiring: bankAccounts.some((account) => isExpiring(account, now)),
    showOpenBankingSplashScreen: !customer.bankNewsSeen,
    ...userHashesOf(id),
  };
}

const EXAMPLE_AMOUNT = 80;
const OPEN_PURCHASES_ALLOWED = 10;

export function describePlan(customer: Customer, now: Time): CustomerPlan {
  const { plan, rewardPoints, purchases, creditLimit } = customer;
  const { loans, down, purchaseFee } = planOf(plan);
  const missed = purchases.flatMap(({ instalments }) => instalments.filter((each) => isMissed(each, now)));
  return {
    product: plan && {
      code: plan,
      productFees: { defaultPurchaseFee: toMajor(purchaseFee) },
      loanProducts: loans.map((code) => ({ code, name: LOAN_NAMES[code], downpaymentPercent: down * 100 })),
    },
    idvRequired: customer.identity.required,
    rewards: { totalAmount: rewardPoints, totalConverted: toMajor(rewardPoints) },
    firstInstalmentFraction: down,
    exampleAmount: EXAMPLE_AMOUNT,
    accountSetupOngoing: customer.accountSetupOngoing,
    allowedBalance: toMajor(creditLimit - sum(purchases.map(owing))),
    instalmentsOverdue: missed.length,
    snoozeAllowed: missed.length === 0,
    openTransactionLimit: OPEN_PURCHASES_ALLOWED,
  };
}
