import type { Identity } from '../customers/customer.ts';
import type { PlanCode } from '../customers/plans.ts';
import { Stage } from '../customers/stages.ts';

interface Decision {
  /** The page in the answer's `redirectUrl`. The app doesn't open it, but reads the decision from its address. */
  page: string;
  stage: Stage;
  plan?: PlanCode;
  /** The plan that an advertisement has promised. */
  campaign?: PlanCode;
  /** What the customer still has to prove about their identity. Missing if there is nothing to prove. */
  identity?: Identity;
}

const GRANTED = { page: '/welcome', stage: Stage.SIGNATURE, plan: 'varbo-keystone' } as const;

/** Decisions by the applicant's last name. Any other name gets credit on the standard terms. */
export const DECISIONS: Record<string, Decision> = {
  Refused: { page: '/ineligible', stage: Stage.NOT_ELIGIBLE },
  Blocked: { page: '/blocked_registration', stage: Stage.BLOCKED },
  Review: { page: '/accepted', stage: Stage.IN_REVIEW },
  Sprout: { ...GRANTED, plan: 'varbo-sprout', campaign: 'varbo-keystone' },
  Summit: { ...GRANTED, plan: 'varbo-summit' },
  Proof: { ...GRANTED, identity: { required: true, byWorkflow: false } },
  Blurred: { ...GRANTED, identity: { required: true, byWorkflow: false, refusesPhoto: true } },
  Workflow: { ...GRANTED, identity: { required: true, byWorkflow: true } },
};

export const decide = (lastName: string): Decision => DECISIONS[lastName] ?? GRANTED;
