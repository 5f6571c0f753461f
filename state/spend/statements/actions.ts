import { createApiAction } from '@/shared/store/apiAction';
import type { AnnualStatement } from './types';

export const fetchAnnualStatements = createApiAction<void, AnnualStatement[]>(
  '@SPEND/FETCH_ANNUAL_STATEMENTS',
);
