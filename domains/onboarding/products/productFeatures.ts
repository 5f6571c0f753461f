import type { IconName } from '@/ui/icons/Icon';
import type { messages } from './messages';
import { VarboProductLineCode } from './productLines';

export interface Feature {
  message: keyof typeof messages;
  /** A tick if none is given. */
  icon?: IconName;
  comingSoon?: boolean;
}

const { VARBO_SPROUT, VARBO_KEYSTONE, VARBO_SUMMIT } = VarboProductLineCode;

const pinnedOfKeystone: Feature[] = [
  { message: 'creditLimit1000', icon: 'UpArrowFlat' },
  { message: 'noInterest', icon: 'CloseFlat' },
  { message: 'payOver6Weeks25', icon: 'CalendarFlat' },
  { message: 'payOver3Months', icon: 'CalendarFlat', comingSoon: true },
  { message: 'anywhereMastercard', icon: 'CardFlat' },
];

const expandedOfKeystone: Feature[] = [
  { message: 'getRewards' },
  { message: 'snooze' },
  { message: 'buildCredit' },
  { message: 'upCreditLimit' },
  { message: 'section75' },
  { message: 'customerSupport' },
];

/** The features that always show. */
export const PINNED_PRODUCT_FEATURES: Record<VarboProductLineCode, Feature[]> = {
  [VARBO_SPROUT]: [
    { message: 'creditLimit50_1000', icon: 'UpArrowFlat' },
    { message: 'noInterest', icon: 'CloseFlat' },
    { message: 'buildCredit', icon: 'Gauge' },
    { message: 'payOver6Weeks50', icon: 'CalendarFlat' },
    { message: 'anywhereMastercard', icon: 'CardFlat' },
  ],
  [VARBO_KEYSTONE]: pinnedOfKeystone,
  [VARBO_SUMMIT]: pinnedOfKeystone,
};

/** What "See more" opens. */
export const EXPANDED_PRODUCT_FEATURES: Record<VarboProductLineCode, Feature[]> = {
  [VARBO_SPROUT]: [
    { message: 'snooze' },
    { message: 'upCreditLimit' },
    { message: 'getRewards' },
    { message: 'creditCoaching', comingSoon: true },
    { message: 'creditScoreInApp', comingSoon: true },
    { message: 'section75' },
    { message: 'customerSupport' },
  ],
  [VARBO_KEYSTONE]: expandedOfKeystone,
  [VARBO_SUMMIT]: expandedOfKeystone,
};
