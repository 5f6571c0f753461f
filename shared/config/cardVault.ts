import { CountryCode } from '@/shared/domain/country';
import type { EnvironmentConfig } from './environments';
import { getURL, URL_SERVICE_PREFIX, URL_SERVICE_SUBDOMAIN } from './urls';

interface Place {
  appEnv: EnvironmentConfig;
  appCountry: CountryCode;
}

/** Which vault takes the card data of a country, and where. */
export const cardVaultConfiguration = ({ appEnv, appCountry }: Place) => ({
  vaultId: appCountry === CountryCode.US ? appEnv.VGS_TOKEN_US : appEnv.VGS_TOKEN,
  environment: appEnv.VGS_ENV,
  hostname: getURL({
    appEnv,
    appCountry,
    service: URL_SERVICE_PREFIX.API,
    subdomain: URL_SERVICE_SUBDOMAIN.VGS,
  }),
});
