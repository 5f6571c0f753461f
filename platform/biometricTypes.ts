/** The kinds of biometrics, with the numbers that `expo-local-authentication` uses for them. */
export const BiometricType = { FINGERPRINT: 1, FACIAL_RECOGNITION: 2, IRIS: 3 } as const;
export type BiometricType = (typeof BiometricType)[keyof typeof BiometricType];

/** How a biometric check ended. `error` is a code such as "user_cancel", and `warning` may say more. */
export interface BiometricResult {
  success: boolean;
  error?: string;
  warning?: string;
}
