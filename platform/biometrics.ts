import * as LocalAuthentication from 'expo-local-authentication';
import { AppState } from 'react-native';
import type { BiometricResult, BiometricType } from './biometricTypes';
import { tell } from './journal';

const SDK = 'biometrics';

/** Waits until the app is in front: else an iPhone refuses to ask for biometrics, and Android never answers. */
const inFront = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState !== 'background') {
      resolve();
      return;
    }
    const listening = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      listening.remove();
      resolve();
    });
  });

export const biometrics = {
  /** Shows the device's own prompt with the platform's texts. */
  async authenticate(): Promise<BiometricResult> {
    tell(SDK, 'authenticate');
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
