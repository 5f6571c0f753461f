import { all, call, put, select, takeLatest } from 'typed-redux-saga';
import { Config } from '@/app/config/buildConfig';
import { initMixpanel } from '@/app/services/analytics';
import { setAppsFlyerId } from '@/app/services/attribution';
import { initSocure } from '@/app/services/deviceRisk';
import { preparePushProvisioning } from '@/app/services/deviceWallet';
import { initLaunchDarkly } from '@/app/services/flags/flagClient';
import { ddError, initDD } from '@/app/services/logging';
import { initSmartlook } from '@/app/services/sessionRecording';
import { resolveCountry } from '@/i18n/resolveCountry';
import { safely } from '@/shared/domain/safely';
import { setAppCountry } from '@/state/app/actions';
import { getEnv } from '@/state/app/environment';
import { appCountrySelector } from '@/state/app/selectors';
import { initialiseSDKs } from '@/state/init/actions';
import { initFont } from './initFont';

export function* watchInitSDKSagas() {
  yield* takeLatest(initialiseSDKs.start, safely(handleSDKInitialisation));
}

/** Whatever fails here, the country is set and the app leaves the splash screen. */
export function* handleSDKInitialisation() {
  const env = yield* getEnv();
  const storedCountry = yield* select(appCountrySelector);
  try {
    preparePushProvisioning();
    initSmartlook();
    initSocure();
    setAppsFlyerId(Config.IS_TEST_BUILD);
    yield* all([
      call(initFont),
      call(initLaunchDarkly, { mobileKeys: env.LAUNCH_DARKLY_MOBILE_KEY }),
      call(initDD, {
        clientToken: env.DD_CLIENT_TOKEN,
        environmentName: env.DD_ENVIRONMENT_NAME,
        rumAppId: env.DD_RUM_APPLICATION_ID,
      }),
    ]);
  } catch (error) {
    logFailure(error);
  }
  const country = resolveCountry(storedCountry);
  yield* put(setAppCountry(country));
  try {
    yield* call(initMixpanel, country, env.MIXPANEL_TOKEN);
  } catch (error) {
    logFailure(error);
  }
  yield* put(initialiseSDKs.success());
}

function logFailure(error: unknown) {
  ddError('handleSDKInitialisation: Failed to initialise SDKs', { error });
}
