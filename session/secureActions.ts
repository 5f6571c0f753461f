import { biometrics } from '@/platform/biometrics';
import { BiometricType } from '@/platform/biometricTypes';
import { keyValueStore } from '@/platform/keyValueStore';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { SecureAction } from '@/state/settings/types';

const ENTRY: Record<SecureAction, StorageKey> = {
  [SecureAction.LOGIN]: StorageKey.BIOMETRICS_LOGIN_ENABLED,
  [SecureAction.SHOW_CARD]: StorageKey.BIOMETRICS_SHOW_CARD_ENABLED,
};

/** The actions that need a biometric check. The choice belongs to the device, whoever is signed in. */
export const SecureActionStore = {
  Type: BiometricType,

  isBiometricsSuggested: () => keyValueStore.getItem(StorageKey.BIOMETRICS_SUGGESTED),

  setBiometricsSuggested: () => keyValueStore.setItem(StorageKey.BIOMETRICS_SUGGESTED, 'true'),

  async authenticate() {
    const { success, error, warning } = await biometrics.authenticate();
    if (!success) throw new Error(error || warning || 'Authentication failed');
  },

  async getSecureActions(): Promise<SecureAction[]> {
    const actions = Object.values(SecureAction);
    const entries = await keyValueStore.getItems(actions.map((action) => ENTRY[action]));
    return actions.filter((_, index) => entries[index] === 'true');
  },

  async isActionSecured(action: SecureAction) {
    return (await keyValueStore.getItem(ENTRY[action])) === 'true';
  },

  setActionSecure: (action: SecureAction, isSecure: boolean) =>
    keyValueStore.setItem(ENTRY[action], String(isSecure)),

  hasHardware: () => biometrics.hasHardware(),

  getAuthenticationType: () => biometrics.supportedTypes(),
};
