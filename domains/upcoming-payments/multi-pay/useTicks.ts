import { useState } from 'react';
import type { DueInstalment } from '@/shared/domain/purchaseLists';
import { getPaymentSchedules, isTicked, type PaymentSchedules, toggle } from './paymentSchedules';

interface Listed {
  instalments: DueInstalment[];
  /** Changes whenever the listed period or the customer's open instalments change. */
  version: string;
  /** While the customer is paying, the ticks stay as they are. Only a choice of "overdue" takes in new instalments. */
  isPaying: boolean;
}

interface Choice {
  version: string;
  /** "overdue" stands for all overdue instalments, including those that the next answer adds. */
  ticked: PaymentSchedules | 'overdue';
}

const NOT_YET: Choice = { version: '', ticked: {} };

/** What the customer is going to pay: everything that is listed, until they untick some of it. */
export function useTicks({ instalments, version, isPaying }: Listed) {
  const [choice, setChoice] = useState(NOT_YET);
  const overdue = instalments.filter(({ missedPayment }) => missedPayment);
  const paysOverdue = isPaying && choice.ticked === 'overdue' && overdue.length > 0;
  if (choice.version !== version && (!isPaying || paysOverdue)) {
    setChoice({ version, ticked: paysOverdue ? 'overdue' : getPaymentSchedules(instalments) });
  }
  const schedulesOf = ({ ticked }: Choice) => (ticked === 'overdue' ? getPaymentSchedules(overdue) : ticked);
  const ticked = schedulesOf(choice);

  return {
    isTicked: (instalment: DueInstalment) => isTicked(instalment, ticked),
    /** Stays the same function while the customer ticks rows, so that only the rows that change are drawn again. */
    toggle: (instalment: DueInstalment) =>
      setChoice((now) => ({ version, ticked: toggle(instalment, schedulesOf(now)) })),
    tickAll: () => setChoice(NOT_YET),
    tickOverdue: () => setChoice({ version, ticked: 'overdue' }),
  };
}
