import { defineMessages } from '@/i18n/defineMessages';

export const messages = defineMessages<
  | 'unlockWithBiometrics'
  | 'showCardWithBiometric'
  | 'changePasscode'
  | 'faceId'
  | 'touchId'
  | 'iris'
  | 'generic'
>({
  unlockWithBiometrics: {
    id: 'settings.v4.unlockWithBiometrics',
    defaultMessage: 'Unlock with {method}',
  },
  showCardWithBiometric: {
    id: 'settings.biometricsAdvancedSettings.showCardWithBiometric',
    defaultMessage: 'Reveal Varbo card with {type}',
  },
  changePasscode: {
    id: 'settings.biometricsAdvancedSettings.changePasscode',
    defaultMessage: 'Change passcode',
  },
  faceId: { id: 'settings.biometricsAdvancedSettings.biometricTypeFaceId', defaultMessage: 'Face ID' },
  touchId: { id: 'settings.biometricsAdvancedSettings.biometricTypeTouchId', defaultMessage: 'Touch ID' },
  iris: { id: 'settings.biometricsAdvancedSettings.biometricTypeIris', defaultMessage: 'Iris' },
  generic: { id: 'settings.biometricsAdvancedSettings.biometricTypeGeneric', defaultMessage: 'biometrics' },
});
