import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { common3DSTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';

/** Gives a function that tells analytics about the approval of a purchase at this merchant. */
export function useApprovalTracking(retailer: string | undefined) {
  const trackingProperties = useSelector(common3DSTrackingPropertiesSelector);
  // Must stay the same function: the effects that report a screen depend on it, and would report it twice.
  return useCallback(
    (eventName: string, properties: Record<string, unknown>) =>
      mixpanelTrack(eventName, { ...properties, retailer, ...trackingProperties }),
    [retailer, trackingProperties],
  );
}
