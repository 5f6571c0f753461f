import { useEffect } from 'react';
import { logConversion } from '@/services/logConversion';
import { ddWarn } from '@/services/logging';
import { Config } from '@/shared/config/buildConfig';

/** Tells the attribution service, and then analytics, that an application page was opened. Test builds tell nobody. */
export function useAppsFlyerEvent(pageName: string) {
  useEffect(() => {
    if (Config.IS_TEST_BUILD) return;
    const event = `production_${pageName}`;
    logConversion(event, (failure) =>
      ddWarn('AppsFlyer: Failed during logEvent', { ...failure, context: { event } }),
    );
  }, [pageName]);
}
