import { Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Heights are in points. */
interface Measures {
  /** The height of the balance card, or of its placeholder until the card is measured. */
  balanceLayout: number;
  bannerContainerLayout: number;
  /** Whether the lists snap, so that the balance card is either in full view or covered. */
  shouldSnap: boolean;
}

/** Where the parts of the dashboard stand below the banners. */
export function useDashboardLayout({ balanceLayout, bannerContainerLayout, shouldSnap }: Measures) {
  const { top } = useSafeAreaInsets();
  // On an iPhone everything reaches up behind the clock, unless banners stand there.
  const balanceOffset = Platform.OS === 'ios' ? top : 0;
  const headerInset = bannerContainerLayout > 0 ? 0 : balanceOffset;
  const layout = {
    topLayout: balanceLayout && balanceLayout + bannerContainerLayout,
    contentOffset: balanceLayout + balanceOffset,
    snapToInterval: (shouldSnap && balanceLayout) || undefined,
    balanceOffset,
    stickyHeaderOffset: balanceLayout + balanceOffset - headerInset,
    headerInset,
    bannerOffset: balanceOffset - headerInset,
  };
  return { layout };
}
