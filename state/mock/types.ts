import type { CardPushStatus } from '@/platform/deviceWalletTypes';
import type { CountryCode } from '@/shared/domain/country';
import type { FlagsState } from '@/state/flags/types';

/** What a developer puts in place of the real state. Null leaves the real one. */
export interface MockState {
  country: CountryCode | null;
  locale: string | null;
  flags: FlagsState;
  cardPushStatus: CardPushStatus;
}
