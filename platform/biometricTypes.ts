/** As the platforms number them. */
export const BiometricType = { FINGERPRINT: 1, FACIAL_RECOGNITION: 2, IRIS: 3 } as const;
export type BiometricType = (typeof BiometricType)[keyof typeof BiometricType];

/** How a biometric check ended. Its texts are the platform's. */
export interface BiometricResult {
  success: boolean;
  error?: string;
  warning?: string;
}
