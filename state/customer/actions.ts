import { createApiAction } from '@/shared/domain/apiAction';
import type { CustomerDetails } from './types';

export const fetchCustomerDetails = createApiAction<void, CustomerDetails | undefined>(
  '@CUSTOMER/FETCH_CUSTOMER_DETAILS',
);
