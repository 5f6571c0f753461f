import { all, call, fork, put, select } from 'typed-redux-saga';
import { Config } from '@/app/config/buildConfig';
import { initMixpanel } from '@/app/services/analytics';
import { setAppsFlyerId } from '@/app/services/attribution';
import { initSocure } from '@/app/services/deviceRisk';
import { preparePushProvisioning } from '@/app/services/deviceWallet';
import { initLaunchDarkly } from '@/app/services/flags/flagClient';
import { ddError, initDD } from '@/app/services/logging';
import { initSmartlook } from '@/app/services/sessionRecording';
import { resolveCountry } from '@/i18n/resolveCountry';
import { latest } from '@/shared/store/operations';
import { setAppCountry } from '@/state/app/actions';
import { getEnv } from '@/state/app/environment';
import { appCountrySelector } from '@/state/app/selectors';
import { initialiseSDKs } from '@/state/init/actions';
import { initFont } from './initFont';

export function* watchInitSDKSagas() {
  yield* latest(initialiseSDKs, handleSDKInitialisation);
}

/** Whatever fails here, the country is set and the app leaves the splash screen. */
export function* handleSDKInitialisation() {
  const env = yield* getEnv();
  const storedCountry = yield* select(appCountrySelector);

  // Nothing of the first screen needs these.
  yield* fork(start, preparePushProvisioning);
  yield* fork(start, initSmartlook);
  yield* fork(start, initSocure);
  yield* fork(start, () => setAppsFlyerId(Config.IS_TEST_BUILD));

  yield* all([
    call(start, initFont),
    call(start, () => initLaunchDarkly({ mobileKeys: env.LAUNCH_DARKLY_MOBILE_KEY })),
    call(start, () =>
      initDD({
        clientToken: env.DD_CLIENT_TOKEN,
        environmentName: env.DD_ENVIRONMENT_NAME,
        rumAppId: env.DD_RUM_APPLICATION_ID,
      }),
    ),
  ]);
  const country = resolveCountry(storedCountry);
  yield* put(setAppCountry(country));
  yield* call(start, () => initMixpanel(country, env.MIXPANEL_TOKEN));
  yield* put(initialiseSDKs.success());
}

/** An SDK that fails stays off until the app starts again. The others don't suffer for it. */
function* start(sdk: () => unknown) {
  try {
    yield* call(sdk);
  } catch (error) {
    ddError('handleSDKInitialisation: Failed to initialise SDKs', { error });
  }
}
