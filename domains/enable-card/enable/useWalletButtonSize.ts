import { useWindowDimensions } from 'react-native';
import { spacing } from '@/shared/theme/spacing';

/** As wide as the screen, but for its margins. */
export const useWalletButtonSize = () => ({
  width: useWindowDimensions().width - 2 * spacing.values.l,
  height: 50,
});
