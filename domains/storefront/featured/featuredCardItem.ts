import type { InteractionEvent } from '@/shared/domain/tracking';

/** One page of a carousel. Without an address it is still to come. */
export interface FeaturedCardItem {
  /** Stands in for the picture. */
  name?: string;
  imageUri?: string;
  onPress?: () => void;
  tracking?: Partial<InteractionEvent>;
  /** It is one of ours, and no shop. */
  custom?: boolean;
}
