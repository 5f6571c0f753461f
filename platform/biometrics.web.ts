import { type BiometricResult, BiometricType } from './biometricTypes';
import { offerAtConsole, tell } from './journal';

const SDK = 'biometrics';

let result: BiometricResult = { success: true };

/** How the coming checks end. */
export function answerBiometrics(success: boolean, error = 'user_cancel') {
  result = success ? { success } : { success, error };
}

/** A device with face recognition whose owner looks at it, unless told otherwise. */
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
