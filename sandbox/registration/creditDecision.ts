import type { PlanCode } from '../customers/plans.ts';
import { Stage } from '../customers/stages.ts';

interface Decision {
  /** Where a browser would be sent: the app reads the decision from it. */
  page: string;
  stage: Stage;
  plan?: PlanCode;
}

/** Who is refused, kept waiting or given a smaller limit is decided by the last name. */
export const DECISIONS: Record<string, Decision> = {
  Refused: { page: '/ineligible', stage: Stage.NOT_ELIGIBLE },
  Blocked: { page: '/blocked_registration', stage: Stage.BLOCKED },
  Review: { page: '/accepted', stage: Stage.IN_REVIEW },
  Sprout: { page: '/welcome', stage: Stage.SIGNATURE, plan: 'varbo-sprout' },
};

const GRANTED: Decision = { page: '/welcome', stage: Stage.SIGNATURE, plan: 'varbo-keystone' };

export const decide = (lastName: string): Decision => DECISIONS[lastName] ?? GRANTED;
