import { Platform, useWindowDimensions } from 'react-native';
import type Animated from 'react-native-reanimated';
import {
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useReducedMotion,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

interface Paging {
  totalPages: number;
  /** Kept in the state of the component that shows the carousel. */
  currentPage: number;
  setCurrentPage: (page: number) => void;
}

/** Pages that scroll sideways. The page that fills most of the window is the current one. */
export function useCarousel({ totalPages, currentPage, setCurrentPage }: Paging) {
  const { width } = useWindowDimensions();
  const isMotionReduced = useReducedMotion();
  const pager = useAnimatedRef<Animated.ScrollView>();
  /** How far the pages are scrolled, counted in pages. */
  const position = useSharedValue(currentPage);

  const onScroll = useAnimatedScrollHandler(({ contentOffset, layoutMeasurement }) => {
    // If the customer leaves while the pages scroll, a browser reports a width and an offset of 0. That isn't page 1.
    if (layoutMeasurement.width > 0) position.set(contentOffset.x / width);
  });
  useAnimatedReaction(
    () => Math.max(0, Math.round(position.get())),
    (page, lastPage) => {
      if (lastPage !== null && page !== lastPage) scheduleOnRN(setCurrentPage, page);
    },
  );

  const scrollTo = (page: number, animated: boolean) =>
    pager.current?.scrollTo({ x: page * width, animated });
  const show = (page: number) => {
    if (page < 0 || page >= totalPages) return;
    scrollTo(page, !isMotionReduced);
    if (Platform.OS === 'android') setCurrentPage(page);
  };

  return {
    pager,
    position,
    onScroll,
    /** Shows the current page again when the customer comes back to the carousel. */
    onLayout: () => scrollTo(currentPage, false),
    showNext: () => show(currentPage + 1),
    showPrevious: () => show(currentPage - 1),
  };
}
