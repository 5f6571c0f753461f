import { reloadAppAsync } from 'expo';
import { useEffect, useState } from 'react';
import { bundleHash } from './bundleHash';
import { guarded } from './guarded';
import { tell } from './journal';

const SDK = 'updates';

/** How the check for an over-the-air update stands. Every check ends in one of the last three. */
export const UpdateStatus = {
  CHECKING_FOR_UPDATE: 'CHECKING_FOR_UPDATE',
  UP_TO_DATE: 'UP_TO_DATE',
  UPDATE_INSTALLED: 'UPDATE_INSTALLED',
  UNKNOWN_ERROR: 'UNKNOWN_ERROR',
} as const;
export type UpdateStatus = (typeof UpdateStatus)[keyof typeof UpdateStatus];

let outcome: UpdateStatus = UpdateStatus.UP_TO_DATE;

/** Sets how checks for an update end. */
export function answerUpdateCheck(status: UpdateStatus) {
  outcome = status;
}

/** Checks once, when the app mounts. */
export function useUpdateStatus(): UpdateStatus {
  const [status, setStatus] = useState<UpdateStatus>(UpdateStatus.CHECKING_FOR_UPDATE);
  useEffect(() => {
    const timer = setTimeout(() => setStatus(outcome));
    return () => clearTimeout(timer);
  }, []);
  return status;
}

export const updates = guarded(SDK, {
  /** Loads the app anew with what it has stored. */
  restart() {
    tell(SDK, 'restart');
    reloadAppAsync();
  },
  /** Describes the script that is running, or null if it was built with an empty `VARBO_OTA_VERSION`. */
  async getMetadata(): Promise<{ label: string; packageHash?: string } | null> {
    tell(SDK, 'getMetadata');
    const label = process.env.VARBO_OTA_VERSION;
    return label ? { label, packageHash: bundleHash() } : null;
  },
});
