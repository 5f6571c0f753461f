import type { CustomerAddress } from '@/shared/domain/customerRecords';

/** An address, one line below the other. What fits on one line is stored with a blank for the second. */
export const linesOf = ({ addressLine1, addressLine2, city, postalCode, country }: CustomerAddress = {}) =>
  [addressLine1, addressLine2, city, postalCode, country?.name].filter((line) => line?.trim()).join('\n');
