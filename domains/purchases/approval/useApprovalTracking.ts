import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { common3DSTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';

/** Gives what reports on the approval of a purchase at this merchant. */
export function useApprovalTracking(retailer: string | undefined) {
  const trackingProperties = useSelector(common3DSTrackingPropertiesSelector);
  // Another function would report a screen once more.
  return useCallback(
    (eventName: string, properties: Record<string, unknown>) =>
      mixpanelTrack(eventName, { ...properties, retailer, ...trackingProperties }),
    [retailer, trackingProperties],
  );
}
