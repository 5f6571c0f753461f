/** Ireland has no entry: its customers get the British value, or go without the service. */
type PerCountry<T = string> = { GB: T; US: T; IE?: undefined };

/** The settings of a deployment that can differ between its back-end environments. */
export interface EnvironmentSettings {
  VARBO_URL_TEMPLATE: string;
  VARBO_S3URL_TEMPLATE: string;
  MIXPANEL_TOKEN: string;
  /** If this is empty, nothing is logged remotely. */
  DD_CLIENT_TOKEN: string;
  DD_RUM_APPLICATION_ID: string;
  FAC_VERIFICATION_URL: string;
  POSTCODE_ANYWHERE_URL: string;
  POSTCODE_ANYWHERE_KEY: string;
  SMARTLOOK_KEY: string;
  LAUNCH_DARKLY_MOBILE_KEY: { GB: string; US: string };
  VGS_TOKEN: string;
  VGS_TOKEN_US: string;
  SOCURE_SDK_KEY: string;
  ONESIGNAL_APP_ID: string;
  CODEPUSH_DEPLOYMENT_KEY: { ios: string; android: string };
  AUTH0_DOMAIN: PerCountry;
  AUTH0_CLIENT_ID: PerCountry;
  ARKOSE_LOGIN_KEY: string;
  ARKOSE_REGISTRATION_KEY: string;
  ACQUISTION_API: PerCountry;
  STATUSPAGE_PAGE_ID: string | null;
  STATUSPAGE_STAGE_URL: string | null;
  STATUSPAGE_COMPONENT_ID: PerCountry<{ web: string; app: string; app_onboarding: string }>;
  PURCHASE_DECLINED_BY_BANK_INTERCOM_ARTICLE_ID: PerCountry;
  PURCHASE_DECLINED_BY_GPS_INTERCOM_ARTICLE_ID: PerCountry;
  INTERCOM_SIGNING_UP_TO_VARBO_ARTICLE_ID: string;
  APPSFLYER_LINK: PerCountry;
  INTERCOM_APP_ID: PerCountry;
  INTERCOM_API_KEY: PerCountry<{ IOS: string; ANDROID: string }>;
  OVERDUE_DECLINE_INTERCOM_ID: PerCountry;
  INTERCOM_HOW_TO_INCREASE_MY_CREDIT_LIMIT_ARTICLE_ID: string;
  INTERCOM_HOW_DO_REWARDS_WORK_ARTICLE_ID: string;
  INTERCOM_HOW_TO_ENABLE_MY_CARD_ARTICLE_ID: string;
  SUPPORT_BUTTONS: { EXPECTING_REFUND: PerCountry; NEED_REFUND: PerCountry };
  REFERRAL_TERMS_AND_CONDITIONS: PerCountry<string | null>;
  /** Signs the sign-in and sign-up requests; the back end holds the same text. */
  REQUEST_SIGNING_KEY: string;
}

export type HelpCentrePage =
  | 'DRA_FAQ'
  | 'CREDIT_LIMIT_HOW_WE_CALCULATE'
  | 'CREDIT_LIMIT_WHAT_CAUSES_CHANGES'
  | 'CREDIT_LIMIT_MAXIMUM_LIMIT'
  | 'CREDIT_LIMIT_ACTIONS_TO_BOOST'
  | 'WHERE_NO_FESS'
  | 'HOW_TO_ENABLE_MY_CARD'
  | 'HOW_MUCH_VARBO_COST'
  | 'LIMIT_CHANGES'
  | 'CARD_NOT_WORKING'
  | 'LINKING_DEBIT_CARD'
  | 'CANT_PAY_BACK'
  | 'REFUNDS'
  | 'GETTING_STARTED';

/** What is the same in every environment. */
export interface AppSettings {
  /** Each without a subdomain, such as "varbo.example". */
  URL_DOMAIN: PerCountry;
  /** "{DOMAIN}" is the country's URL_DOMAIN. */
  ROOT_URL_TEMPLATE: string;
  SUPPORT_URL: PerCountry;
  US_ELIGIBILITY_URL: string;
  FACIAL_SCAN_POLICY_HOST: string;
  DEBT_RESOLUTION_URL: string;
  /** Written the way customers see them. */
  DEBT_RESOLUTION_CONTACTS: { SITE: string; PHONE: string };
  /** Opens once the card is enabled, if there is no shop's page to open. */
  DEFAULT_SHOP_URL: string;
  SUPPORT_EMAIL: PerCountry;
  /** One number, written in both ways. */
  US_SUPPORT_PHONE: { DIGITS: string; LETTERS: string };
  /** What the app opens in the help centre: the ids of articles and of collections. */
  HELP_CENTRE: Record<HelpCentrePage, PerCountry>;
  /** "{PAGE_ID}" is the environment's STATUSPAGE_PAGE_ID. */
  STATUSPAGE_URL_TEMPLATE: string;
  /** "{KEY}" is the public key of the challenge. */
  BOT_CHALLENGE_SCRIPT_URL: string;
  ANALYTICS_SERVER_URL: string;
  APPSFLYER_DEV_KEY: string;
  /** The host of the short links that campaigns and friends send. */
  ATTRIBUTION_HOST: string;
  APP_STORE_ID: string;
  OPEN_BANKING_REDIRECT_URI: string;
  /** The terms of the partner company that gets account data from the banks. */
  OPEN_BANKING_TERMS_URL: string;
  OPEN_BANKING_PRIVACY_URL: string;
}

type EnvironmentName = 'Development' | 'SIT' | 'Staging' | 'Production';

export interface DeploymentSettings {
  app: AppSettings;
  environments: Record<EnvironmentName, EnvironmentSettings>;
}
