import type { IdentityResponse } from '@/services/pushIdentity';
import type { RegistrationCode } from '@/shared/domain/registrationCode';
import type { RequiredSignatures } from '@/state/spend/agreements/types';

/** What the customer entered in an earlier, unfinished application. It fills in the form again. */
export interface ContactData {
  firstName?: string;
  lastName?: string;
  dateOfBirth?: string;
  address?: { buildingNumber?: string; street?: string; city?: string; postalCode?: string };
}

/** What identifies the customer to the push service. */
export type PushIdentity = IdentityResponse;

/** The answer to a new e-mail and password. */
export interface SignUpResponse extends PushIdentity {
  refreshToken?: string;
  accessToken?: string;
  /** In seconds. */
  expiresIn?: number;
  registrationStageId: RegistrationCode;
  customerId: number;
  /** Present when this device has to be verified first. */
  deviceGuid?: string;
  sentOtp?: boolean;
  lastFour?: string;
  countryCode?: string;
  contactData?: ContactData;
}

export interface SignUpCredentials {
  emailId: string;
  password: string;
  termsAndConditions: boolean;
  newsletter: boolean;
  inviteCode: string | null;
  /** The token of the solved bot challenge, or empty. */
  uiToken: string;
}

export const AddressSource = { LOQATE: 'LOQATE', MANUAL: 'MANUAL' } as const;
export type AddressSource = (typeof AddressSource)[keyof typeof AddressSource];

/** The address of a new customer. */
export interface RegistrationAddress {
  addressLine1: string;
  addressLine2: string | null;
  city: string;
  state: string | null;
  country: { id: string };
  postalCode: string;
  registrationStageId: RegistrationCode;
  /** The whole looked-up address. */
  addressJson: string | null;
  label: string | null;
  street: string | null;
  buildingName: string | null;
  buildingNumber: string | null;
  subBuilding: string | null;
  source: AddressSource;
  addressQualityIndex: string | null;
  addressVerificationCode: string | null;
  geoAccuracy: string | null;
}

/** What a new customer is registered with. */
export interface PersonalDetailsPayload {
  address: RegistrationAddress[];
  countryCode: string;
  customerWaitId: number;
  /** Such as "1990-12-31". */
  dob: string;
  firstName: string;
  lastName: string;
}

/** The vault's field that holds the social security number. */
export const NATIONAL_ID = 'nationalId';

export interface RegisterResponse extends PushIdentity {
  /** The back end exchanges it for the token that the application is sent with. */
  accessToken: string;
  customer?: { customerWaitId?: number };
}

/** The answer to the application for credit. */
export interface ApplicationResponse {
  /** Its path tells how the application was decided. */
  redirectUrl?: string;
  token: string;
  product?: SignUpProduct;
}

export interface SignUpProduct {
  productLineCode?: string;
  utmProductLineName?: string;
}

export interface SendOtpPayload {
  customerId: number;
  /** The mobile number's digits. */
  customerContact: string;
  /** The calling code. */
  countryCode: string;
  isResend: boolean;
  silent: boolean;
}

export interface VerifyOtpPayload {
  customerId: number;
  otp: string;
  silent: boolean;
}

export interface AddressQuery {
  text: string;
  /** Such as "GB". */
  origin: string;
  /** The id of an earlier result whose addresses are wanted, such as a street, or empty. */
  container: string;
}

export interface AddressCandidate {
  id: string;
  /** "Address", or a kind of container to search inside. */
  type: string;
  text: string;
  description: string;
}

export interface AddressFindAnswer {
  items: AddressCandidate[];
}

/** An address as the back end looked it up. */
export interface LookupAddress {
  addressLine1?: string;
  addressLine2?: string;
  city?: string;
  state?: string;
  postalCode?: string;
  countryIsoNumber?: string;
  /** The whole address, one line below the other. */
  label?: string;
  street?: string;
  buildingName?: string;
  buildingNumber?: string;
  subBuilding?: string;
  addressQualityIndex?: string;
  addressVerificationCode?: string;
  geoAccuracy?: string;
}

export interface AddressToVerify {
  /** The building's number, or empty. */
  addressLine1: string;
  addressLine2: string;
  city: string;
  state: string;
  postalCode: string;
  countryIso3: string;
  /** Takes the suggestion that equals the typed address, and doesn't ask the customer to choose. */
  takeFirstResult?: boolean;
  /** Called when the address stays as typed. If it is missing, the app goes back to the screen before. */
  redirect?: () => void;
}

/** An address that was typed. */
export interface ManualAddress {
  buildingNumber: string;
  street?: string;
  postcode: string;
  city: string;
  state?: string;
}

/** A search result, as the address-lookup service itself sends it. */
export interface LoqateFindItem {
  Id: string;
  Type: string;
  Text: string;
  Description: string;
}

/** An address, as the address-lookup service itself sends it. */
export interface LoqateRetrieveItem {
  SubBuilding?: string;
  BuildingNumber?: string;
  BuildingName?: string;
  Street?: string;
  SecondaryStreet?: string;
  District?: string;
  City?: string;
  ProvinceCode?: string;
  PostalCode?: string;
  CountryName?: string;
  CountryIsoNumber?: string | number;
  Label?: string;
  /** Present when there is no such address. */
  Error?: string;
}

export interface SignUpState {
  customerId: number;
  emailId?: string;
  /** A bot challenge is showing. */
  arkoseChallenge: boolean;
  /** The token of a solved bot challenge. It serves one request, and is empty if there is none. */
  arkoseToken: string;
  arkoseShouldMount: boolean;
  /** The session of the device-risk check. */
  socureUUID?: string;
  personalDetails?: PersonalDetailsPayload;
  registrationToken?: string;
  verifyToken?: string;
  signInToken?: string;
  /** The calling code of the phone number. */
  countryCode?: string;
  contactNumber?: string;
  contactData?: ContactData;
  findAddressItems?: LoqateFindItem[];
  addressDetails?: LoqateRetrieveItem;
  manualAddressDetails?: ManualAddress;
  address: { find?: AddressFindAnswer; retrieve?: LookupAddress; verify?: LookupAddress[] };
  /** Assigned by the credit decision. */
  product?: SignUpProduct;
  /** What the customer still has to sign. */
  agreements?: RequiredSignatures;
}
