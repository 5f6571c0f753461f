import { call, delay, put, race, select } from 'typed-redux-saga';
import { resolveCountry } from '@/i18n/resolveCountry';
import { initMixpanel } from '@/services/analytics';
import { setAppsFlyerId } from '@/services/attribution';
import { initSocure } from '@/services/deviceRisk';
import { preparePushProvisioning } from '@/services/deviceWallet';
import { initLaunchDarkly } from '@/services/flags/flagClient';
import { ddError, initDD } from '@/services/logging';
import { initSmartlook } from '@/services/sessionRecording';
import { Config } from '@/shared/config/buildConfig';
import { latest } from '@/shared/store/operations';
import { setAppCountry } from '@/state/app/actions';
import { getEnv } from '@/state/app/environment';
import { storedCountrySelector } from '@/state/app/selectors';
import { initialiseSDKs } from '@/state/init';
import { initFont } from './initFont';

const LONGEST_START = 3000;

export function* watchInitSDKSagas() {
  yield* latest(initialiseSDKs, handleSDKInitialisation);
}

/** Whatever fails here, or never ends, the country is set and the app leaves the splash screen. */
export function* handleSDKInitialisation() {
  const env = yield* getEnv();
  const storedCountry = yield* select(storedCountrySelector);

  // Nobody waits for these: the first screen needs none of them.
  preparePushProvisioning();
  initSmartlook();
  initSocure();
  setAppsFlyerId(Config.IS_TEST_BUILD);

  yield* started(
    initFont(),
    initLaunchDarkly({ mobileKeys: env.LAUNCH_DARKLY_MOBILE_KEY }),
    initDD({
      clientToken: env.DD_CLIENT_TOKEN,
      environmentName: env.DD_ENVIRONMENT_NAME,
      rumAppId: env.DD_RUM_APPLICATION_ID,
    }),
  );
  const country = resolveCountry(storedCountry);
  yield* put(setAppCountry(country));
  yield* started(initMixpanel(country, env.MIXPANEL_TOKEN));
  yield* put(initialiseSDKs.success());
}

/** An SDK that fails stays off until the app starts again. One that is slow joins when it is ready. */
function* started(...sdks: Promise<unknown>[]) {
  const reported = sdks.map((sdk) =>
    sdk.catch((error) => ddError('handleSDKInitialisation: Failed to initialise SDKs', { error })),
  );
  yield* race([call(() => Promise.all(reported)), delay(LONGEST_START)]);
}
