import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** In points. */
interface Measures {
  /** Of the balance card. 0 until it is measured. */
  balanceLayout: number;
  bannerContainerLayout: number;
  /** The lists come to rest with the balance card in full view, or covered. */
  shouldSnap: boolean;
}

/** Where the parts of the dashboard stand. */
export function useDashboardLayout({ balanceLayout, bannerContainerLayout, shouldSnap }: Measures) {
  const { top } = useSafeAreaInsets();
  const layout = {
    topLayout: balanceLayout && balanceLayout + bannerContainerLayout,
    contentOffset: balanceLayout,
    snapToInterval: (shouldSnap && balanceLayout) || undefined,
    stickyHeaderOffset: balanceLayout + bannerContainerLayout + top,
    balanceOffset: bannerContainerLayout + top,
  };
  return { layout };
}
