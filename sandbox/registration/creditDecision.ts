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
export const DECISIONS: Record<string, Decision & { shows: string }> = {
  Refused: { page: '/ineligible', stage: Stage.NOT_ELIGIBLE, shows: 'is refused credit' },
  Blocked: { page: '/blocked_registration', stage: Stage.BLOCKED, shows: 'is blocked, which looks the same' },
  Review: { page: '/accepted', stage: Stage.IN_REVIEW, shows: 'has to wait for the decision' },
  Sprout: {
    ...GRANTED,
    plan: 'varbo-sprout',
    campaign: 'varbo-keystone',
    shows: 'gets a small limit, and pays half at once',
  },
  Summit: { ...GRANTED, plan: 'varbo-summit', shows: 'gets a higher limit' },
  Proof: {
    ...GRANTED,
    identity: { required: true, byWorkflow: false },
    shows: 'gets credit, and has to prove their identity',
  },
  Blurred: {
    ...GRANTED,
    identity: { required: true, byWorkflow: false, refusesPhoto: true },
    shows: 'has to prove it too, but the first photo is refused',
  },
  Workflow: {
    ...GRANTED,
    identity: { required: true, byWorkflow: true },
    shows: 'has to prove it too, and waits a minute for the result',
  },
};

export const decide = (lastName: string): Decision => DECISIONS[lastName] ?? GRANTED;
