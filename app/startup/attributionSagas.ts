import { call, put, select } from 'typed-redux-saga';
import { attribution } from '@/platform/attribution';
import { deviceRisk } from '@/platform/deviceRisk';
import { silently } from '@/sagas/attempt';
import { initAppsFlyer } from '@/services/attribution';
import { ddError } from '@/services/logging';
import { Config } from '@/shared/config/buildConfig';
import { COUNTRY_NUMERIC_TO_ALPHA_CODE, CountryCode } from '@/shared/domain/country';
import { initialiseAppsFlyerLink } from '@/state/app/actions';
import { getEnv } from '@/state/app/environment';
import { accountCountrySelector, socureDataSentSelector, storedCountrySelector } from '@/state/app/selectors';
import { setSocureUUID } from '@/state/signUp/actions';

export function* handleInitialiseAppsFlyer() {
  yield* call(initAppsFlyer, Config.IS_TEST_BUILD);
}

/** Ireland has no invite link of its own: there the id stays empty. */
export function* initAppsFlyerLink() {
  const { APPSFLYER_LINK } = yield* getEnv();
  const country = yield* select(accountCountrySelector);
  try {
    yield* call(attribution.setInviteLinkId, APPSFLYER_LINK[COUNTRY_NUMERIC_TO_ALPHA_CODE[country]]);
    yield* put(initialiseAppsFlyerLink.success());
  } catch (error) {
    yield* put(initialiseAppsFlyerLink.error(silently(error)));
  }
}

/** In the US, sends the device's risk data for checking credit applications: once, until the next sign-out. */
export function* handleSendSocureData() {
  const isSent = yield* select(socureDataSentSelector);
  const country = yield* select(storedCountrySelector);
  if (isSent || country !== CountryCode.US) return;
  try {
    const { deviceRiskSessionId } = yield* call(deviceRisk.sendData);
    yield* put(setSocureUUID(deviceRiskSessionId));
  } catch (error) {
    ddError('Socure', { message: 'failed while sending data', error });
  }
}
