import { settings } from './settings';
import type { EnvironmentSettings } from './settingsTypes';

export type EnvironmentName = 'Development' | 'SIT' | 'Staging' | 'Production';

/** One back-end environment: the deployment's settings for it, and what is the same in every deployment. */
export interface EnvironmentConfig extends EnvironmentSettings {
  FRIENDLY_NAME: EnvironmentName;
  URL_V2_PREFIX: string;
  APPLE_PAY_MERCHANT_SUFFIX: string;
  DD_ENVIRONMENT_NAME: string;
  VGS_ENV: 'sandbox' | 'live';
  AUTH_CONFIG_CONNECTION: { GB: string; US: string };
  BRANCH_NAME: string;
  COMMIT_HASH: string;
}

const BUILD = { BRANCH_NAME: 'local', COMMIT_HASH: 'local' };

export const DEVELOPMENT_ENV: EnvironmentConfig = {
  ...settings.environments.Development,
  ...BUILD,
  FRIENDLY_NAME: 'Development',
  URL_V2_PREFIX: '-{REGION}-dev-ci',
  APPLE_PAY_MERCHANT_SUFFIX: 'sandbox',
  DD_ENVIRONMENT_NAME: '',
  VGS_ENV: 'sandbox',
  AUTH_CONFIG_CONNECTION: { GB: 'VarboDevCustomers', US: 'na-ue1-dev-ci' },
};

export const SIT_ENV: EnvironmentConfig = {
  ...settings.environments.SIT,
  ...BUILD,
  FRIENDLY_NAME: 'SIT',
  URL_V2_PREFIX: '-{REGION}-qa-sit',
  APPLE_PAY_MERCHANT_SUFFIX: 'staging',
  DD_ENVIRONMENT_NAME: 'SIT',
  VGS_ENV: 'sandbox',
  AUTH_CONFIG_CONNECTION: { GB: 'VarboStagingCustomers', US: 'na-ue1-staging' },
};

export const STAGING_ENV: EnvironmentConfig = {
  ...settings.environments.Staging,
  ...BUILD,
  FRIENDLY_NAME: 'Staging',
  URL_V2_PREFIX: '-{REGION}-staging',
  APPLE_PAY_MERCHANT_SUFFIX: 'staging',
  DD_ENVIRONMENT_NAME: 'staging',
  VGS_ENV: 'sandbox',
  AUTH_CONFIG_CONNECTION: { GB: 'VarboStagingCustomers', US: 'na-ue1-staging' },
};

export const PRODUCTION_ENV: EnvironmentConfig = {
  ...settings.environments.Production,
  ...BUILD,
  FRIENDLY_NAME: 'Production',
  URL_V2_PREFIX: '-{REGION}-prod.',
  APPLE_PAY_MERCHANT_SUFFIX: 'production',
  DD_ENVIRONMENT_NAME: 'prod',
  VGS_ENV: 'live',
  AUTH_CONFIG_CONNECTION: { GB: 'VarboProductionCustomers', US: 'na-ue1-prod' },
};

const ENVIRONMENTS: Record<string, EnvironmentConfig> = {
  Development: DEVELOPMENT_ENV,
  SIT: SIT_ENV,
  Staging: STAGING_ENV,
  Production: PRODUCTION_ENV,
};

export const ENVIRONMENT_NAMES = Object.keys(ENVIRONMENTS) as EnvironmentName[];

/** Gives Production unless `name` is exactly the name of another environment. */
export function environmentOf(name: string | undefined): EnvironmentConfig {
  return (name && ENVIRONMENTS[name]) || PRODUCTION_ENV;
}
