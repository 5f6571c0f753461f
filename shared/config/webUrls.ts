import type { EnvironmentConfig } from '@/shared/config/environments';
import { settings } from '@/shared/config/settings';
import {
  getCountryUrlSegment,
  getRootURL,
  getSupportURL,
  getURL,
  URL_SERVICE_PREFIX,
} from '@/shared/config/urls';
import type { CountryCode } from '@/shared/domain/country';
import { formatString } from '@/shared/domain/text';

const { US_ELIGIBILITY_URL, FACIAL_SCAN_POLICY_HOST, DEBT_RESOLUTION_URL } = settings.app;

/** Web pages that the app opens. `formatWebURL` fills in what depends on the country. */
export const WebURLS = {
  TERMS_AND_CONDITIONS: '{VARBO_ROOT_URL}{VARBO_COUNTRY_URL_SEGMENT}/terms-of-use/',
  PRIVACY_POLICY: '{VARBO_ROOT_URL}{VARBO_COUNTRY_URL_SEGMENT}/privacy-policy/',
  ESIGN_CONSENT: '{VARBO_ROOT_URL}/electronic-communications-disclosure/',
  ELECTRONIC_COMMUNICATIONS_DISCLOSURE: '{VARBO_ROOT_URL}/electronic-communications-disclosure',
  CUSTOMER_SUPPORT: '{VARBO_SUPPORT_URL}',
  US_ELIGIBILITY: US_ELIGIBILITY_URL,
  ONFIDO_POLICY: `${FACIAL_SCAN_POLICY_HOST}/facial-scan-policy-and-release/`,
  PAY_CRS: DEBT_RESOLUTION_URL,
};

interface WebLink {
  appEnv: EnvironmentConfig;
  appCountry: CountryCode;
  url: string;
}

export function formatWebURL({ appEnv, appCountry, url }: WebLink): string {
  return formatString(url, {
    VARBO_URL: getURL({ appEnv, appCountry, service: URL_SERVICE_PREFIX.CUSTOMER_UI }),
    VARBO_SUPPORT_URL: getSupportURL(appCountry),
    VARBO_ROOT_URL: getRootURL(appCountry),
    VARBO_COUNTRY_URL_SEGMENT: getCountryUrlSegment(appCountry),
  });
}
