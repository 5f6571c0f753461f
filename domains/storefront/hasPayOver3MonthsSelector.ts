import { customerPlanSelector } from '@/state/customer/selectors';
import type { RootState } from '@/state/rootState';

const PLAN = 'varbo-x-standard';

/** The customer's plan lets them pay over three months. */
export const hasPayOver3MonthsSelector = (state: RootState) =>
  customerPlanSelector(state)?.product?.code === PLAN;
