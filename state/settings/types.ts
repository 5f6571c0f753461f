import type { BiometricType } from '@/platform/biometricTypes';
import type { CardPushStatus, DevicePaymentStatus } from '@/platform/deviceWalletTypes';
import type { UserSettingType } from '@/shared/domain/account';

/** What the device's biometrics can guard. */
export const SecureAction = { LOGIN: 'login', SHOW_CARD: 'show_card' } as const;
export type SecureAction = (typeof SecureAction)[keyof typeof SecureAction];

/** The profile fields that a customer may change only if the back end permits it. */
export const CustomerPermissions = {
  HOME_ADDRESS: 'HOME_ADDRESS',
  CONTACT_NUMBER: 'CONTACT_NUMBER',
} as const;
export type CustomerPermissions = (typeof CustomerPermissions)[keyof typeof CustomerPermissions];

export interface BiometricsSettings {
  /** Whether the fields below are known: the device has been asked for its biometrics. */
  isResolved: boolean;
  isAvailable?: boolean;
  /** The first kind that the device supports. */
  type?: BiometricType;
  secureActions?: SecureAction[];
}

/** A setting that the back end keeps for the customer. */
export interface UserSetting {
  settingName: UserSettingType;
  /** "true", "false" or a `PurchaseType`. */
  value: string;
  requiresPrompt: boolean;
  modifiedDate?: string;
}

export interface UserSettingUpdate extends Pick<UserSetting, 'settingName' | 'value'> {
  /** False, when missing. */
  requiresPrompt?: boolean;
}

export interface OpenBankingInstitution {
  id: string;
  name: string;
  media?: { type: string; source: string }[];
}

export interface OpenBankingInstitutions {
  institutions?: OpenBankingInstitution[];
}

export interface OpenBankingAccountAuth {
  /** The bank's page where the customer gives access. */
  authorisationUrl?: string;
}

/** The customer's address as a profile update sends it. */
export interface ProfileAddress {
  addressLine1: string;
  addressLine2: string;
  city: string;
  state: string | null;
  country: { id: string };
  postalCode: string;
}

export interface PersonalDetailsUpdate {
  preferredName?: string;
  address?: ProfileAddress;
}

/** All that the customer may change. A new phone number has to be confirmed with a code. */
export interface ProfileChange extends PersonalDetailsUpdate {
  contactNumber?: string;
}

export interface SettingsState {
  /** The Varbo card beside the debit card is drawn large, to show its details. */
  showVarboCard: boolean;
  /** The card or wallet flow was started from the Anywhere journey and leads back there. */
  isVarboAnywhere: boolean;
  addDebitCard: boolean;
  /** The wallet push was started from the in-store welcome screen. */
  pushProvisionSplashScreen: boolean;
  cardPushStatus: CardPushStatus | null;
  devicePaymentStatus: DevicePaymentStatus | null;
  biometrics: BiometricsSettings;
  customerPermissions: CustomerPermissions[];
  /** Whether `userSettings` holds all that the back end has. */
  areUserSettingsKnown: boolean;
  userSettings: { [Name in UserSettingType]?: UserSetting };
  openBankingInstitutions?: OpenBankingInstitutions;
  openBankingAccountAuth?: OpenBankingAccountAuth;
}
