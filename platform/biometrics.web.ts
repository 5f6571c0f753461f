import { type BiometricResult, BiometricType } from './biometricTypes';
import { offerAtConsole, tell } from './journal';

const SDK = 'biometrics';

let result: BiometricResult = { success: true };

/** Sets how all further biometric checks end. */
export function answerBiometrics(success: boolean, error = 'user_cancel') {
  result = success ? { success } : { success, error };
}

/** Acts as a device with face recognition. Checks succeed unless `answerBiometrics` has said otherwise. */
export const biometrics = {
  async authenticate(): Promise<BiometricResult> {
    tell(SDK, 'authenticate');
    return result;
  },
  async hasHardware(): Promise<boolean> {
    tell(SDK, 'hasHardware');
    return true;
  },
  async supportedTypes(): Promise<BiometricType[]> {
    tell(SDK, 'supportedTypes');
    return [BiometricType.FACIAL_RECOGNITION];
  },
};

offerAtConsole({ answerBiometrics });
