import type { PushIdentity } from '../../state/signUp/types.ts';
import type { Customer } from '../customers/customer.ts';

/** What proves the customer to the push service. */
export const pushIdentityOf = ({ id, emailId }: Customer): PushIdentity => ({
  formattedCustomerId: formatCustomerId(id),
  pushNotificationSignedCustomerId: `signed-${formatCustomerId(id)}`,
  pushNotificationSignedCustomerEmailId: `signed-${emailId}`,
});

const formatCustomerId = (id: number): string => `V${String(id).padStart(8, '0')}`;
