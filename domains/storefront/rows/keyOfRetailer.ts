import type { Retailer } from '@/shared/domain/retailerRecords';

/** A shop can stand in a row with several of its departments. */
export const keyOfRetailer = ({ id, departmentId }: Retailer) => `${id}-${departmentId}`;
