import { CountryCode } from '@/shared/domain/country';
import type { IconName } from '@/ui/icons/Icon';

/** Of the credit limit: the country's money. */
export const limitIcons: Record<CountryCode, IconName> = {
  [CountryCode.GB]: 'Sterling',
  [CountryCode.IE]: 'Euro',
  [CountryCode.US]: 'Dollar',
};
