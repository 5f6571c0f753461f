import { call, put, select, take } from 'typed-redux-saga';
import { toApiError } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { authClient, client, setClientLocale, vgsClient } from '@/api/clients';
import { runSagaApi } from '@/api/runSagaApi';
import { cardVault } from '@/platform/cardVault';
import { updates } from '@/platform/updates';
import { flagClient } from '@/services/flags/flagClient';
import { ddError, ddInfo } from '@/services/logging';
import { cardVaultConfiguration } from '@/shared/config/cardVault';
import { getURL, URL_SERVICE_PREFIX } from '@/shared/config/urls';
import { COUNTRY_NUMERIC_TO_DEFAULT_LOCALE, type CountryCode } from '@/shared/domain/country';
import { fetchPromoInfo, setAppLocale, updateAxiosClients } from '@/state/app/actions';
import { getEnv } from '@/state/app/environment';
import { accountCountrySelector } from '@/state/app/selectors';
import type { PromoInfo } from '@/state/app/types';
import { fetchFeatureFlags } from '@/state/flags/actions';

const RESTART_DELAY = 500;

/** A new country brings its own language, feature flags, back end and promotion figures. */
export function* handleSetAppCountry(country: CountryCode) {
  yield* put(setAppLocale(COUNTRY_NUMERIC_TO_DEFAULT_LOCALE[country]));
  yield* put(fetchFeatureFlags.start({ identify: false }));
  yield* put(updateAxiosClients.start());
  yield* take(updateAxiosClients.success);
  yield* put(fetchPromoInfo.start());
}

export function* handleSetAppLocale(locale: string) {
  yield* call(setClientLocale, locale);
}

/** Test builds only: the app starts anew with the services of the chosen environment. */
export function* handleSetAppEnv() {
  setTimeout(updates.restart, RESTART_DELAY);
  yield* put(updateAxiosClients.start());
  yield* call(flagClient.close);
}

/** Points the API clients and the card vault at the current environment and country. */
export function* handleUpdateAxiosClients() {
  const appEnv = yield* getEnv();
  const appCountry = yield* select(accountCountrySelector);
  const url = getURL({ appEnv, appCountry, service: URL_SERVICE_PREFIX.API });
  const vault = cardVaultConfiguration({ appEnv, appCountry });
  client.defaults.baseURL = url;
  authClient.defaults.baseURL = url;
  vgsClient.defaults.baseURL = vault.hostname;
  try {
    yield* call(cardVault.initialize, vault);
  } catch (error) {
    ddError('Card vault', { message: 'Failed to initialise', error });
  }
  ddInfo('Setting API Config', { url, countryCode: appCountry });
  yield* put(updateAxiosClients.success());
}

export function* handleFetchPromoInfo() {
  try {
    const headers = { 'Cache-Control': 'no-cache' };
    const { data } = yield* runSagaApi(client.get<PromoInfo>(API_URI.META.PROMO_INFO, { headers }));
    yield* put(fetchPromoInfo.success(data));
  } catch (error) {
    yield* put(fetchPromoInfo.error(toApiError(error, { silent: true })));
  }
}
