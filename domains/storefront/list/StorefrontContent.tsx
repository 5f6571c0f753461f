import { useScrollToTop } from '@react-navigation/native';
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import type { ReactNode, RefObject } from 'react';
import Animated, { type useAnimatedScrollHandler } from 'react-native-reanimated';
import { useDispatch } from 'react-redux';
import { useECJ } from '@/domains/enable-card/useECJ';
import type { ECJParams } from '@/shared/domain/ecjParams';
import { type StorefrontGroup, StorefrontGroupType } from '@/shared/domain/retailerRecords';
import { setStorefrontStore } from '@/state/customer/actions';
import type { StoresEnum } from '@/state/customer/types';
import { useCurrentStorefrontSoon } from '../currentStorefront';
import { BottomSpacer } from './BottomSpacer';
import { clearOfHeader } from './clearOfHeader';
import { FlashListAnimatedBoxContainer } from './FlashListAnimatedBoxContainer';
import { GroupsAwaited } from './GroupsAwaited';
import { useCardTimeout } from './useCardTimeout';
import { widgets } from './widgets';

interface StorefrontContentProps {
  /** The tab whose list this is. */
  storefront: StoresEnum;
  data?: StorefrontGroup[];
  /** Heads the list. */
  searchComponent: ReactNode;
  /** Follows it. */
  anywhereComponent?: ReactNode;
  /** In points, like those below. */
  contentPaddingTop: number;
  contentPaddingBottom: number;
  snapInterval?: number;
  onScroll: ReturnType<typeof useAnimatedScrollHandler>;
  scrollRef: RefObject<FlashListRef<StorefrontGroup> | null>;
}

const AnimatedFlashList = Animated.createAnimatedComponent(FlashList<StorefrontGroup>);

/** Until the groups are there. */
const AWAITED: StorefrontGroup[] = [
  { groupType: StorefrontGroupType.SEARCH },
  { groupType: StorefrontGroupType.ANYWHERE_BUTTON },
  { groupType: StorefrontGroupType.RETAILER_PLACEHOLDER },
];

/** Each row keeps its own view: it comes back as it was left, and never shows what another one held. */
const identify = ({ groupType, groupName }: StorefrontGroup) => `${groupType} ${groupName}`;

/** The rows of one tab of the storefront. */
export function StorefrontContent({
  storefront,
  data = [],
  searchComponent,
  anywhereComponent,
  contentPaddingTop,
  contentPaddingBottom,
  snapInterval,
  onScroll,
  scrollRef,
}: StorefrontContentProps) {
  const dispatch = useDispatch();
  const { navigateToECJ } = useECJ();
  const timeout = useCardTimeout(useCurrentStorefrontSoon() === storefront);
  useScrollToTop(scrollRef);

  const openRetailer = (retailer: ECJParams) => {
    dispatch(setStorefrontStore(storefront));
    navigateToECJ({ ...retailer, isVarboAnywhere: false, storefront });
  };

  const ownRows: Partial<Record<StorefrontGroup['groupType'], ReactNode>> = {
    [StorefrontGroupType.SEARCH]: searchComponent,
    [StorefrontGroupType.ANYWHERE_BUTTON]: anywhereComponent,
    [StorefrontGroupType.RETAILER_PLACEHOLDER]: <GroupsAwaited storefront={storefront} />,
    [StorefrontGroupType.BOTTOM_SPACER]: <BottomSpacer height={contentPaddingBottom} />,
  };
  const renderRow = ({ item: group, index }: { item: StorefrontGroup; index: number }) => {
    const Widget = widgets[group.groupType];
    if (!Widget) return <>{ownRows[group.groupType]}</>;
    return (
      <Widget
        group={group}
        groupIndex={index}
        currentStore={storefront}
        onRetailerPress={openRetailer}
        timeout={timeout}
      />
    );
  };

  return (
    <FlashListAnimatedBoxContainer storefront={storefront}>
      <AnimatedFlashList
        ref={scrollRef}
        data={data.length > 0 ? data : AWAITED}
        renderItem={renderRow}
        keyExtractor={(group, index) => `${index} ${identify(group)}`}
        getItemType={identify}
        onScroll={onScroll}
        scrollEventThrottle={16}
        overrideProps={clearOfHeader}
        snapToInterval={snapInterval}
        contentContainerStyle={{ paddingTop: contentPaddingTop }}
        scrollIndicatorInsets={{ top: contentPaddingTop, bottom: contentPaddingBottom }}
      />
    </FlashListAnimatedBoxContainer>
  );
}
