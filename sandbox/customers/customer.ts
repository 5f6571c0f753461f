import type { CardType } from '../../shared/domain/account.ts';
import type {
  AgreementType,
  DeclineReason,
  ProductCode,
  PurchaseUnlockChannel,
} from '../../shared/domain/purchase.ts';
import type { OpenBankingAccountType, OpenBankingConsentStatus } from '../../state/openBanking/types.ts';
import type { CustomerPermissions, UserSetting } from '../../state/settings/types.ts';
import type { Country } from '../countries.ts';
import type { Pennies } from '../money.ts';
import type { Bank } from '../payments/testCards.ts';
import type { Purchase } from '../purchases/purchase.ts';
import type { Day, Time } from '../time.ts';
import type { PlanCode } from './plans.ts';
import type { Stage } from './stages.ts';

/** All that the back end knows about one person. Changed only by functions that give a new record. */
export interface Customer {
  id: number;
  country: Country;
  emailId: string;
  password: string;
  firstName: string;
  lastName: string;
  preferredName: string;
  dateOfBirth: Day;
  /** Digits without the calling code; empty until it is known. */
  contactNumber: string;
  /** The new number, until the customer has entered the code that was sent to it. */
  nextContactNumber?: string;
  address: Address;
  registeredAt: Time;
  tags: string[];

  stage: Stage;
  /** The customer can't sign in, and is told why. */
  suspended: boolean;
  closed: boolean;
  /** The debt was handed to the collection agency. */
  inCollection: boolean;
  accountSetupOngoing: boolean;
  emailVerified: boolean;
  identity: Identity;
  devices: Device[];
  permissions: CustomerPermissions[];

  plan?: PlanCode;
  creditLimit: Pennies;
  /** The dashboard doesn't show how much the customer can spend. */
  limitHidden?: boolean;
  /** There are no tasks with which the customer could raise the credit limit. */
  hasNoLimitTasks?: boolean;
  /** A hundred are worth one pound, euro or dollar. */
  rewardPoints: number;
  inStoreAvailable: boolean;
  purchases: Purchase[];
  declines: Decline[];
  /** Refunds that the customer has not matched with a purchase yet. */
  returns: Return[];
  /** Card purchases that wait for the customer's approval. */
  approvals: Approval[];
  unlock?: Unlock;
  /** The shops that the customer has unlocked the card for, newest first. */
  visitedRetailers: number[];

  debitCard?: DebitCard;
  /** The bank reported the former card stolen. */
  cardDelinked: boolean;
  signatures: Signature[];
  settings: UserSetting[];
  bankAccounts: BankAccount[];
  bankNewsSeen: boolean;

  inviteCode: string;
  invitedBy?: string;
  /** Invited friends who have no record of their own here. All others are found by `invitedBy`. */
  friends: Friend[];
}

export interface Address {
  addressLine1: string;
  addressLine2: string;
  city: string;
  postalCode: string;
}

export interface Device {
  token: string;
  guid: string;
}

export interface Identity {
  required: boolean;
  /** The identity check is decided automatically, a minute after its start. */
  byWorkflow: boolean;
  /** The next photo is refused. */
  refusesPhoto?: boolean;
  applicant?: { id: string; startedAt: Time };
}

export interface Decline {
  id: string;
  amount: Pennies;
  retailerName: string;
  reason: DeclineReason;
  at: Time;
}

export interface Return {
  id: string;
  retailerName: string;
  amount: Pennies;
  at: Time;
}

export interface Approval {
  id: string;
  retailerName: string;
  amount: Pennies;
}

/** Lets the Varbo card pay once. */
export interface Unlock {
  reference: string;
  /** Missing when the card works at every retailer. */
  retailerId?: number;
  departmentId?: number;
  channel: PurchaseUnlockChannel;
  product: ProductCode;
  withRewards: boolean;
  /** The purchase's instalments are collected automatically. */
  autoBilling: boolean;
  expiresAt: Time;
}

export interface DebitCard {
  type: CardType;
  lastFour: string;
  /** "MMYY". */
  expiry: string;
  name: string;
  postalCode: string;
  bank: Bank;
  linkedAt: Time;
  /** From this time on, no instalment can be collected from the card. */
  refusesSince?: Time;
  /** Whether the card can pay where the bank has to approve. If not, the customer has to link it again. */
  enrolled: boolean;
}

export interface Signature {
  agreementType: AgreementType;
  version: string;
  name: string;
}

export interface BankAccount {
  consentId: string;
  status: OpenBankingConsentStatus;
  type: OpenBankingAccountType;
  /** Missing when the bank tells nothing but the name. */
  institutionId?: string;
  name: string;
  sortCode: string;
  accountNumber: string;
  connectedAt: Time;
  accessEndsAt: Time;
  /** The customer has to visit the bank to confirm the access again. */
  confirmsAtBank: boolean;
}

export interface Friend {
  firstName: string;
  lastName: string;
  status: 'IN_PROGRESS' | 'COMPLETED';
}
