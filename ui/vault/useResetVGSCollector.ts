import { useEffect } from 'react';
import { vaultCollector } from '@/platform/vault/collector';
import { ddWarn } from '@/services/logging';

/** Empties these fields of the vault. */
export const resetVGSCollector = async (fields: readonly string[]) => {
  try {
    await vaultCollector.reset(fields);
  } catch (error) {
    ddWarn('Failed reset VGS Collector ', { error });
  }
};

/** Empties these fields of the vault when the customer closes the screen. */
export function useResetVGSCollector(fields: readonly string[]) {
  useEffect(
    () => () => {
      resetVGSCollector(fields);
    },
    [fields],
  );
}
