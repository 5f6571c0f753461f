import type { EnvironmentName } from '@/shared/config/environments';
import type { CountryCode } from '@/shared/domain/country';
import type { StatuspageComponentKey } from '@/shared/statuspage/incidents';

/** The rewards that are advertised at present. */
export interface PromoInfo {
  /** The rewards rate, in percent. */
  rewardsPercentage?: number;
  /** What a referred friend gets. */
  refereeValue?: number;
  /** What the customer who refers gets. */
  referrerValue?: number;
}

export interface AppSliceState {
  /** The platform's word: "active", "background" or "inactive". */
  state: string;
  /** Unset is Production. */
  env?: EnvironmentName;
  /** Unset until the first start-up has found it. */
  country?: CountryCode;
  locale: string;
  splashScreenHidden: boolean;
  appsFlyerInitialised: boolean;
  intercomInitialised: boolean;
  socureDataSent: boolean;
  promoInfo?: PromoInfo;
  /** By component of the status page: the incident that the customer has closed. */
  hiddenIncident: Partial<Record<StatuspageComponentKey, string>>;
  performanceReporting: boolean;
}
