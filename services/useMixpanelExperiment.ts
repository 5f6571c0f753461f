import { useEffect } from 'react';
import { mixpanelTrack } from './analytics';

/** Reports, while enabled, which variant of an experiment the customer sees. */
export function useMixpanelExperiment(
  enabled: boolean,
  { experimentName, variantName }: { experimentName: string; variantName: string },
) {
  useEffect(() => {
    if (!enabled) return;
    mixpanelTrack('$experiment_started', { 'Experiment name': experimentName, 'Variant name': variantName });
  }, [enabled, experimentName, variantName]);
}
