import * as LocalAuthentication from 'expo-local-authentication';
import type { BiometricResult, BiometricType } from './biometricTypes';
import { inFront } from './inFront';
import { tell } from './journal';

const SDK = 'biometrics';

export const biometrics = {
  /** Shows the device's own prompt with the platform's texts. */
  async authenticate(): Promise<BiometricResult> {
    tell(SDK, 'authenticate');
    // Behind another app, an iPhone refuses to ask for biometrics, and Android never answers.
    await inFront();
    return LocalAuthentication.authenticateAsync();
  },
  async hasHardware(): Promise<boolean> {
    tell(SDK, 'hasHardware');
    return LocalAuthentication.hasHardwareAsync();
  },
  async supportedTypes(): Promise<BiometricType[]> {
    tell(SDK, 'supportedTypes');
    return LocalAuthentication.supportedAuthenticationTypesAsync();
  },
};
