import type { CustomerAddress } from '../../shared/domain/customerRecords.ts';
import type { Customer } from './customer.ts';
import { Stage } from './stages.ts';

type Given = Pick<Customer, 'id' | 'country' | 'emailId' | 'password' | 'registeredAt'> & Partial<Customer>;

const NO_ADDRESS: Required<Omit<CustomerAddress, 'country'>> = {
  addressLine1: '',
  addressLine2: '',
  city: '',
  postalCode: '',
};

/** A customer who has done nothing but sign up, unless more is given. */
export function createCustomer(given: Given): Customer {
  return {
    firstName: '',
    lastName: '',
    preferredName: '',
    dateOfBirth: '',
    contactNumber: '',
    address: NO_ADDRESS,
    tags: [],
    stage: Stage.DONE,
    suspended: false,
    closed: false,
    inCollection: false,
    accountSetupOngoing: false,
    emailVerified: false,
    identity: { required: false, byWorkflow: false },
    devices: [],
    permissions: ['HOME_ADDRESS', 'CONTACT_NUMBER'],
    creditLimit: 0,
    rewardPoints: 0,
    inStoreAvailable: true,
    purchases: [],
    declines: [],
    returns: [],
    approvals: [],
    visitedRetailers: [],
    cardDelinked: false,
    signatures: [],
    settings: [
      { settingName: 'BOOST_ENABLED', value: 'true', requiresPrompt: false },
      { settingName: 'AUTO_BILLING_ENABLED', value: 'true', requiresPrompt: false },
      { settingName: 'ONLINE_PURCHASE_TYPE_DEFAULT', value: 'BNPL', requiresPrompt: false },
      { settingName: 'IN_STORE_PURCHASE_TYPE_DEFAULT', value: 'BNPL', requiresPrompt: false },
      { settingName: 'DEFAULT_WALLET_PURCHASE_TYPE', value: 'BNPL', requiresPrompt: false },
    ],
    bankAccounts: [],
    bankNewsSeen: true,
    inviteCode: `FRIEND${given.id}`,
    friends: [],
    ...given,
    emailId: given.emailId.trim().toLowerCase(),
  };
}
