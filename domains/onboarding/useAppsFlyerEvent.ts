import { useEffect } from 'react';
import { Config } from '@/app/config/buildConfig';
import { mixpanelTrack } from '@/app/services/analytics';
import { ddWarn } from '@/app/services/logging';
import { attribution } from '@/platform/attribution';

/** Tells the attribution service, and then analytics, that an application page was opened. Test builds tell nobody. */
export function useAppsFlyerEvent(pageName: string) {
  useEffect(() => {
    if (Config.IS_TEST_BUILD) return;
    const event = `production_${pageName}`;
    attribution.logEvent(
      event,
      { af_message: event },
      () => mixpanelTrack(event),
      (error) =>
        ddWarn('AppsFlyer: Failed during logEvent', {
          message: 'Failed during logEvent',
          error,
          context: { event },
        }),
    );
  }, [pageName]);
}
