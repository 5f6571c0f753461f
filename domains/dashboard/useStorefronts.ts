import { useFocusEffect } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, startTransition, useCallback, useRef, useState } from 'react';
import { Platform } from 'react-native';
import {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useDispatch, useSelector } from 'react-redux';
import { makeCurrentStorefront } from '@/domains/storefront/currentStorefront';
import type { StorefrontGroup } from '@/shared/domain/retailerRecords';
import { resetStorefront } from '@/state/customer/actions';
import { resetStorefrontSelector } from '@/state/customer/selectors';
import { StoresEnum } from '@/state/customer/types';
import { useWhen } from '@/ui/hooks/useWhen';

/** Milliseconds until the in-store list is made in advance. On Android it is only made when its tab is tapped. */
const SECOND_LIST_AFTER = 5000;

type List = FlashListRef<StorefrontGroup>;

/** The two lists of the storefront: which one is in front, and how far it is scrolled. */
export function useStorefronts(balanceLayout: number) {
  const dispatch = useDispatch();
  const [current] = useState(makeCurrentStorefront);
  const [hasInStoreList, setHasInStoreList] = useState(false);
  const [shouldSnap, setShouldSnap] = useState(true);
  const online = useRef<List>(null);
  const instore = useRef<List>(null);
  const lists = { online, instore };
  const scrollY = useSharedValue(0);
  const inFront = useSharedValue<StoresEnum>(StoresEnum.ONLINE);

  // As a transition, so that the tabs respond at once, before the list is made.
  const makeInStoreList = useCallback(() => startTransition(() => setHasInStoreList(true)), []);
  const makeInTime = useCallback(() => {
    if (Platform.OS === 'android') return;
    const timer = setTimeout(makeInStoreList, SECOND_LIST_AFTER);
    return () => clearTimeout(timer);
  }, [makeInStoreList]);
  // Only while the dashboard is in front: making a list would hold up another screen.
  useFocusEffect(makeInTime);

  const scrollHandlers = {
    online: useScrollHandler(StoresEnum.ONLINE, inFront, scrollY),
    instore: useScrollHandler(StoresEnum.INSTORE, inFront, scrollY),
  };
  useAnimatedReaction(
    () => scrollY.get() >= 0 && scrollY.get() <= balanceLayout,
    (snaps, before) => {
      if (snaps !== before) scheduleOnRN(setShouldSnap, snaps);
    },
  );

  const onSwitch = (store: StoresEnum) => {
    // Either both lists cover the balance card, or neither does.
    const offset = lists.instore.current && scrollY.get() > 0 ? balanceLayout : 0;
    lists[store].current?.scrollToOffset({ offset, animated: false });
    scrollY.set(offset);
    inFront.set(store);
    makeInStoreList();
    current.set(store);
  };

  const isReset = useSelector(resetStorefrontSelector);
  useWhen(isReset, () => {
    onSwitch(StoresEnum.ONLINE);
    dispatch(resetStorefront(false));
  });

  const [listInFront] = useState(() => refTo(() => lists[current.get()]));
  return {
    current,
    hasInStoreList,
    shouldSnap,
    lists,
    listInFront,
    scrollHandlers,
    scrollY,
    onSwitch,
  };
}

/** A ref to whichever list `find` gives at the moment it is read. */
const refTo = (find: () => RefObject<List | null>): RefObject<List | null> => ({
  get current() {
    return find().current;
  },
});

/** The hidden list may still be scrolling, but only the one in front sets `scrollY`. */
const useScrollHandler = (
  store: StoresEnum,
  inFront: SharedValue<StoresEnum>,
  scrollY: SharedValue<number>,
) =>
  useAnimatedScrollHandler(({ contentOffset }) => {
    if (inFront.get() === store) scrollY.set(contentOffset.y);
  });
