import { VarboCard } from '@/domains/card/linked/VarboCard';
import { PlaceholderScreen } from './PlaceholderScreen';

/** The customer's debit cards are still to come. */
export const LinkedCardPlaceholderScreen = () => (
  <PlaceholderScreen>
    <VarboCard testID="varbo-card" />
  </PlaceholderScreen>
);
