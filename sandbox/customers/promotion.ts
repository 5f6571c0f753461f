import type { PromoInfo } from '../../state/app/types.ts';
import type { HostCountry } from '../countries.ts';

/** The figures that the app advertises, to guests too. */
export const PROMOTIONS: Record<HostCountry, PromoInfo> = {
  GB: { rewardsPercentage: 5, refereeValue: 10, referrerValue: 10 },
  US: { rewardsPercentage: 5, refereeValue: 20, referrerValue: 10 },
};
