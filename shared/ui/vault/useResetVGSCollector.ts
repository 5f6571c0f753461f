import { useEffect } from 'react';
import { ddWarn } from '@/app/services/logging';
import { vaultCollector } from '@/platform/vault/collector';

/** Empties these fields of the vault. */
export const resetVGSCollector = async (fields: readonly string[]) => {
  try {
    await vaultCollector.reset(fields);
  } catch (error) {
    ddWarn('Failed reset VGS Collector ', { error });
  }
};

/** Nothing that was typed into these fields outlives the screen. */
export function useResetVGSCollector(fields: readonly string[]) {
  useEffect(
    () => () => {
      resetVGSCollector(fields);
    },
    [fields],
  );
}
