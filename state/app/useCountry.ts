import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { EnvironmentConfig } from '@/shared/config/environments';
import { getS3URL, getURL, type UrlServicePrefix, type UrlServiceSubdomain } from '@/shared/config/urls';
import { formatWebURL } from '@/shared/config/webUrls';
import { openLink } from '@/shared/device/openLink';
import {
  COUNTRY_CALLING_CODE,
  COUNTRY_NAME,
  COUNTRY_NUMERIC_TO_ALPHA_3_CODE,
  COUNTRY_NUMERIC_TO_ALPHA_CODE,
  COUNTRY_NUMERIC_TO_DEFAULT_CURRENCY,
  COUNTRY_NUMERIC_TO_DEFAULT_LOCALE,
  type CountryCode,
  CountryUtils,
} from '@/shared/domain/country';
import { useEnv } from './environment';
import { appSafeCountrySelector } from './selectors';

/** The app's country with its currency, URLs and so on: the same object until the country or environment changes. */
export function useCountry() {
  const appCountry = useSelector(appSafeCountrySelector);
  const appEnv = useEnv();
  return useMemo(() => describeCountry(appCountry, appEnv), [appCountry, appEnv]);
}

function describeCountry(appCountry: CountryCode, appEnv: EnvironmentConfig) {
  const place = { appCountry, appEnv };
  const fillWebURL = (url: string) => formatWebURL({ ...place, url });
  return {
    countryCode: appCountry,
    alphaCode: COUNTRY_NUMERIC_TO_ALPHA_CODE[appCountry],
    alpha3Code: COUNTRY_NUMERIC_TO_ALPHA_3_CODE[appCountry],
    countryName: COUNTRY_NAME[appCountry],
    countryCallingCode: COUNTRY_CALLING_CODE[appCountry],
    countryLocale: COUNTRY_NUMERIC_TO_DEFAULT_LOCALE[appCountry],
    countryCurrency: COUNTRY_NUMERIC_TO_DEFAULT_CURRENCY[appCountry],
    select: CountryUtils.select(appCountry),
    getURL: (service: { service: UrlServicePrefix; subdomain?: UrlServiceSubdomain }) =>
      getURL({ ...place, ...service }),
    getS3URL: ({ fileName }: { fileName: string }) => `${getS3URL(place)}/${fileName}`,
    formatWebURL: fillWebURL,
    openLinkCallback: (url: string) => () => openLink(fillWebURL(url)),
  };
}
