/** The kinds of biometrics, with the numbers that the platforms use for them. */
export const BiometricType = { FINGERPRINT: 1, FACIAL_RECOGNITION: 2, IRIS: 3 } as const;
export type BiometricType = (typeof BiometricType)[keyof typeof BiometricType];

/** How a biometric check ended. `error` and `warning` are the platform's own texts. */
export interface BiometricResult {
  success: boolean;
  error?: string;
  warning?: string;
}
