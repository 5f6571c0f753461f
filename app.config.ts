import type { ExpoConfig } from 'expo/config';
import readSettings from './settings/readSettings';
import type { DeploymentSettings } from './shared/config/settingsTypes';

const VERSION = '4.12.0';
/** The build's number. Stores refuse an upload unless its number is higher than the last one's. */
const BUILD = process.env.VARBO_BUILD || '1';

const { app, environments }: DeploymentSettings = JSON.parse(readSettings());
const { GB: MAIN_DOMAIN, US: SECOND_DOMAIN } = app.URL_DOMAIN;

/** Web links to these hosts open the app. */
const hosts = [`*.${MAIN_DOMAIN}`, MAIN_DOMAIN, `*.${SECOND_DOMAIN}`, app.ATTRIBUTION_HOST];

/** Only links to these paths open the app. All other pages of the site stay in the browser. */
const paths = new Set([
  'retailer/',
  'retailer_list',
  'signup',
  'verify_email',
  'onfido',
  'storefront',
  'instore_pay_welcome',
  'ecj_education',
  'purchases',
  'yapily',
  'open_banking_connect_account',
  'open_banking_credit_increased',
  'open_banking_credit_not_increased',
  'credit_limit_builder',
  'refer',
  'my_account',
  'add_debit_card',
  'varbo_card_settings',
  'pay_default',
  'app_icon',
  'help',
  // The path of an invite link begins with one of these ids.
  ...Object.values(environments).flatMap(({ APPSFLYER_LINK: { GB, US } }) => [GB, US]),
]);

const config: ExpoConfig = {
  name: 'Varbo',
  slug: 'varbo',
  scheme: 'com.payvarbo.app',
  version: VERSION,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './shared/assets/img/app-icon.png',
  ios: {
    bundleIdentifier: 'com.payvarbo.app',
    buildNumber: BUILD,
    supportsTablet: false,
    associatedDomains: hosts.map((host) => `applinks:${host}`),
  },
  android: {
    package: 'com.payvarbo.app',
    versionCode: Number(BUILD),
    allowBackup: false,
    permissions: ['android.permission.POST_NOTIFICATIONS'],
    // The project's template and some packages ask for these permissions. The app doesn't need them.
    blockedPermissions: [
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
    ],
    intentFilters: [
      {
        action: 'VIEW',
        category: ['BROWSABLE', 'DEFAULT'],
        autoVerify: true,
        // Android combines every host with every path, so one filter is enough.
        data: [
          { scheme: 'https' },
          ...hosts.map((host) => ({ host })),
          ...Array.from(paths, (path) => ({ pathPrefix: `/${path}` })),
        ],
      },
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './shared/assets/img/app-icon.png' },
  plugins: [
    './plugins/withRequestsSentOnce',
    './plugins/withoutRecentsPicture',
    './plugins/withLinksFollowedOnce',
    './plugins/withFreshScript',
    // The app speaks only English, so its layout isn't mirrored on phones in Arabic or Urdu.
    ['expo-localization', { supportsRTL: false }],
    ['expo-splash-screen', { image: './shared/assets/img/splash-logo.png', backgroundColor: '#ffffff' }],
    ['expo-local-authentication', { faceIDPermission: 'Unlock Varbo and your card details with Face ID.' }],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: 'This tells us which of our adverts brought you here.' },
    ],
  ],
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
  extra: { build: { IS_TEST_BUILD: process.env.VARBO_TEST_BUILD ?? 'false', BINARY_VERSION: VERSION } },
};

export default config;
