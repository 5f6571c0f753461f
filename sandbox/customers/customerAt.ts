import { collect, type Purchase } from '../purchases/purchase.ts';
import { addHours, type Time } from '../time.ts';
import type { Customer, DebitCard, Identity } from './customer.ts';

/**
 * The customer's record as of `now`: due payments are collected, an expired unlock is gone, an identity check is
 * decided.
 */
export function customerAt(customer: Customer, now: Time): Customer {
  const { debitCard, unlock } = customer;
  return {
    ...customer,
    purchases: debitCard ? customer.purchases.map(collectedFrom(debitCard, now)) : customer.purchases,
    unlock: unlock && unlock.expiresAt > now ? unlock : undefined,
    identity: identityAt(customer.identity, now),
  };
}

function collectedFrom({ linkedAt, refusesSince }: DebitCard, now: Time) {
  const until = refusesSince && refusesSince < now ? refusesSince : now;
  return (purchase: Purchase) => collect(purchase, linkedAt, until);
}

/** A minute. */
const HOURS_TO_DECIDE = 1 / 60;

function identityAt(identity: Identity, now: Time): Identity {
  const { applicant, byWorkflow } = identity;
  const isDecided = byWorkflow && applicant && addHours(applicant.startedAt, HOURS_TO_DECIDE) <= now;
  return isDecided ? { ...identity, required: false } : identity;
}
