import type { CustomerAddress } from '@/shared/domain/customerRecords';

/** An address as text, one line below the other. The back end may hold a blank as `addressLine2`, which is left out. */
export const linesOf = ({ addressLine1, addressLine2, city, postalCode, country }: CustomerAddress = {}) =>
  [addressLine1, addressLine2, city, postalCode, country?.name].filter((line) => line?.trim()).join('\n');
