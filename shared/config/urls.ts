import { CountryCode } from '@/shared/domain/country';
import { formatString } from '@/shared/domain/text';
import type { EnvironmentConfig } from './environments';
import { settings } from './settings';

/** What the host name of each service begins with. */
export const URL_SERVICE_PREFIX = {
  CUSTOMER_UI: 'customers',
  API: 'api',
  AUTH: 'auth',
  API_VXS: 'api-vxs',
  ACQUIRER_SERVICE: 'acquirer-api',
  ISSUER_SERVICE: 'issuer-api',
  SECURE: 'secure',
  ASSETS: 'assets',
} as const;
export type UrlServicePrefix = (typeof URL_SERVICE_PREFIX)[keyof typeof URL_SERVICE_PREFIX];

export const URL_SERVICE_SUBDOMAIN = { VGS: 'vgs', CDE: 'cde' } as const;
export type UrlServiceSubdomain = (typeof URL_SERVICE_SUBDOMAIN)[keyof typeof URL_SERVICE_SUBDOMAIN];

export const URL_REGION: Record<CountryCode, string> = {
  [CountryCode.GB]: 'eu-ew1',
  [CountryCode.IE]: 'eu-ew1',
  [CountryCode.US]: 'na-ue1',
};

export const URL_DOMAIN: Record<CountryCode, string> = {
  [CountryCode.GB]: settings.app.URL_DOMAIN.GB,
  [CountryCode.IE]: settings.app.URL_DOMAIN.GB,
  [CountryCode.US]: settings.app.URL_DOMAIN.US,
};

export const S3_REGION_NAME = { US: 'us-east-1', EU: 'eu-west-1' } as const;

interface Place {
  appEnv: EnvironmentConfig;
  appCountry: CountryCode;
}

interface Service extends Place {
  service: UrlServicePrefix;
  subdomain?: UrlServiceSubdomain;
}

/** The base address of one of our services, without a closing slash. */
export function getURL({ appEnv, appCountry, service, subdomain }: Service): string {
  return withoutEmptyLabels(
    formatString(appEnv.VARBO_URL_TEMPLATE, {
      SERVICE_PREFIX: service,
      V2_PREFIX: regionalPrefix({ appEnv, appCountry }),
      SUBDOMAIN: subdomain ?? '',
      DOMAIN: URL_DOMAIN[appCountry],
    }),
  );
}

export function getS3URL({ appEnv, appCountry }: Place): string {
  return withoutEmptyLabels(
    formatString(appEnv.VARBO_S3URL_TEMPLATE, {
      REGION: appCountry === CountryCode.US ? S3_REGION_NAME.US : S3_REGION_NAME.EU,
      BUCKET_NAME: regionalPrefix({ appEnv, appCountry }),
      DOMAIN: URL_DOMAIN[appCountry],
    }),
  );
}

export function getSupportURL(appCountry: CountryCode): string {
  return appCountry === CountryCode.US ? settings.app.SUPPORT_URL.US : settings.app.SUPPORT_URL.GB;
}

export function getRootURL(appCountry: CountryCode): string {
  return formatString(settings.app.ROOT_URL_TEMPLATE, { DOMAIN: URL_DOMAIN[appCountry] });
}

export function getCountryUrlSegment(appCountry: CountryCode): string {
  return appCountry === CountryCode.US ? '/us' : '';
}

function regionalPrefix({ appEnv, appCountry }: Place): string {
  return formatString(appEnv.URL_V2_PREFIX, { REGION: URL_REGION[appCountry] });
}

/** Removes extra dots from a host name, such as the one that a missing subdomain leaves. */
function withoutEmptyLabels(url: string): string {
  return url.replace(/\.{2,}/g, '.');
}
