import type { PushIdentity } from '../../state/signUp/types.ts';
import type { Customer } from '../customers/customer.ts';

/** The customer's id for the push service, with signatures that prove that it comes from the back end. */
export const pushIdentityOf = ({ id, emailId }: Customer): PushIdentity => ({
  formattedCustomerId: formatCustomerId(id),
  pushNotificationSignedCustomerId: `signed-${formatCustomerId(id)}`,
  pushNotificationSignedCustomerEmailId: `signed-${emailId}`,
});

const formatCustomerId = (id: number): string => `V${String(id).padStart(8, '0')}`;
