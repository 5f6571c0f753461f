import { CountryCode } from '@/shared/domain/country';
import type { IconName } from '@/ui/icons/Icon';

/** The icon beside the credit limit is the sign of the country's currency. */
export const limitIcons: Record<CountryCode, IconName> = {
  [CountryCode.GB]: 'Sterling',
  [CountryCode.IE]: 'Euro',
  [CountryCode.US]: 'Dollar',
};
