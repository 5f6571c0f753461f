import type { EnvironmentConfig } from '@/shared/config/environments';
import { CountryCode } from '@/shared/domain/country';
import { formatWebURL, WebURLS } from './webUrls';

jest.mock('@/shared/config/settings', () => ({
  settings: {
    app: {
      URL_DOMAIN: { GB: 'varbo-eu', US: 'varbo-us' },
      ROOT_URL_TEMPLATE: 'https://www.{DOMAIN}.example',
      SUPPORT_URL: { GB: 'https://help.example', US: 'https://help-us.example' },
    },
  },
}));

const appEnv = {
  VARBO_URL_TEMPLATE: 'https://{SERVICE_PREFIX}{V2_PREFIX}.{SUBDOMAIN}.{DOMAIN}.example',
  URL_V2_PREFIX: '-{REGION}-test',
} as EnvironmentConfig;

const { GB, IE, US } = CountryCode;

test.each([
  [WebURLS.PRIVACY_POLICY, US, 'https://www.varbo-us.example/us/privacy-policy/'],
  [WebURLS.PRIVACY_POLICY, GB, 'https://www.varbo-eu.example/privacy-policy/'],
  [WebURLS.PRIVACY_POLICY, IE, 'https://www.varbo-eu.example/privacy-policy/'],
  [WebURLS.CUSTOMER_SUPPORT, US, 'https://help-us.example'],
  ['{VARBO_URL}/account', GB, 'https://customers-eu-ew1-test.varbo-eu.example/account'],
  ['https://bank.example/{token}', GB, 'https://bank.example/{token}'],
])('%s in country %s is %s', (url, appCountry, address) => {
  expect(formatWebURL({ appEnv, appCountry, url })).toBe(address);
});
