import type { Retailer } from '@/shared/domain/retailerRecords';

/** Includes the department, because a row can show several departments of a shop. */
export const keyOfRetailer = ({ id, departmentId }: Retailer) => `${id}-${departmentId}`;
