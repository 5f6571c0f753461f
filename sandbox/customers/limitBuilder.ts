import type {
  LimitBuilder,
  LimitBuilderSummary,
  LimitBuilderTask,
} from '../../shared/domain/customerRecords.ts';
import { isBankConnected } from '../banks/bankAccounts.ts';
import { toMajor } from '../money.ts';
import { collectedAt, isMissed } from '../purchases/purchase.ts';
import type { Time } from '../time.ts';
import { HIGHEST_LIMIT, LOWEST_LIMIT } from './creditLimit.ts';
import type { Customer } from './customer.ts';

export function describeLimitBuilder(customer: Customer, now: Time): LimitBuilder {
  return {
    limits: {
      min: toMajor(LOWEST_LIMIT),
      max: toMajor(Math.max(HIGHEST_LIMIT, customer.creditLimit)),
      current: toMajor(customer.creditLimit),
    },
    summary: summarise(customer, now),
    tasks: customer.hasNoLimitTasks ? [] : listTasks(customer),
  };
}

function listTasks(customer: Customer): LimitBuilderTask[] {
  const connectBank = {
    code: 'connect-bank',
    title: 'Connect your bank account',
    description: 'See if we can raise your limit right away',
    path: 'open_banking_connect_account',
    completed: isBankConnected(customer),
  };
  return [
    // The screens behind this task only connect British banks.
    ...(customer.country === 'GB' ? [connectBank] : []),
    {
      code: 'link-card',
      title: 'Link a debit card',
      description: 'So that every payment arrives on time',
      path: 'add_debit_card',
      completed: customer.debitCard !== undefined,
    },
    {
      code: 'first-purchase',
      title: 'Make your first purchase',
      description: 'Find out how to shop with Varbo',
      path: 'ecj_education',
      completed: customer.purchases.length > 0,
    },
  ];
}

/** How reliably the customer has paid what fell due so far. */
function summarise({ purchases }: Customer, now: Time): LimitBuilderSummary {
  const due = purchases
    .flatMap(({ instalments }) => instalments)
    .filter((instalment) => instalment.paidAt || isMissed(instalment, now))
    .sort((a, b) => (a.dueAt < b.dueAt ? -1 : 1));
  const onTime = due.map((instalment) => (instalment.paidAt ?? now) <= collectedAt(instalment));
  return {
    onTime: due.length === 0 ? 1 : Math.round((100 * onTime.filter(Boolean).length) / due.length) / 100,
    paymentStreak: due.length - 1 - onTime.lastIndexOf(false),
  };
}
