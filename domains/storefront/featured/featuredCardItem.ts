import type { InteractionEvent } from '@/shared/domain/tracking';

/** One page of a carousel. An empty one stands in for a page that is still being fetched. */
export interface FeaturedCardItem {
  /** Read out by screen readers, and shown if the picture doesn't load. */
  name?: string;
  imageUri?: string;
  onPress?: () => void;
  tracking?: Partial<InteractionEvent>;
  /** The page advertises one of Varbo's own offers, not a shop. */
  custom?: boolean;
}
