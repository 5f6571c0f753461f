import { useScrollToTop } from '@react-navigation/native';
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { type ReactNode, type RefObject, useState } from 'react';
import Animated, { type useAnimatedScrollHandler } from 'react-native-reanimated';
import { useDispatch } from 'react-redux';
import { useECJ } from '@/domains/enable-card/useECJ';
import type { ECJParams } from '@/shared/domain/ecjParams';
import { type StorefrontGroup, StorefrontGroupType } from '@/shared/domain/retailerRecords';
import { setStorefrontStore } from '@/state/customer/actions';
import type { StoresEnum } from '@/state/customer/types';
import { DrawnInSight } from '@/ui/lists/DrawnInSight';
import { useCurrentStorefrontSoon } from '../currentStorefront';
import { BottomSpacer } from './BottomSpacer';
import { clearOfHeader } from './clearOfHeader';
import { FlashListAnimatedBoxContainer } from './FlashListAnimatedBoxContainer';
import { GroupsAwaited } from './GroupsAwaited';
import { Row, RowsInView } from './Row';
import { useCardTimeout } from './useCardTimeout';
import { widgets } from './widgets';

interface StorefrontContentProps {
  /** The tab whose list this is. */
  storefront: StoresEnum;
  data?: StorefrontGroup[];
  /** Heads the list. */
  searchComponent: ReactNode;
  /** Comes below the search box. */
  anywhereComponent?: ReactNode;
  /** In points, like those below. */
  contentPaddingTop: number;
  contentPaddingBottom: number;
  snapInterval?: number;
  onScroll: ReturnType<typeof useAnimatedScrollHandler>;
  scrollRef: RefObject<FlashListRef<StorefrontGroup> | null>;
}

const AnimatedFlashList = Animated.createAnimatedComponent(FlashList<StorefrontGroup>);

/** The rows that are shown until the groups of shops are there. */
const AWAITED: StorefrontGroup[] = [
  { groupType: StorefrontGroupType.SEARCH },
  { groupType: StorefrontGroupType.ANYWHERE_BUTTON },
  { groupType: StorefrontGroupType.RETAILER_PLACEHOLDER },
];

/** A row counts as seen from 30% on: a narrower strip may lie hidden behind the bar with the tabs. */
const SEEN = { itemVisiblePercentThreshold: 30 };
const NONE: [] = [];

/** Each row has its own item type. So its view is never reused for another row, and comes back as it was left. */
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
  const isInFront = useCurrentStorefrontSoon() === storefront;
  const timeout = useCardTimeout(isInFront);
  const [rowsInView, setRowsInView] = useState<readonly (number | null)[]>(NONE);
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
    return (
      <Row index={index}>
        {Widget ? (
          <Widget
            group={group}
            groupIndex={index}
            currentStore={storefront}
            onRetailerPress={openRetailer}
            timeout={timeout}
          />
        ) : (
          ownRows[group.groupType]
        )}
      </Row>
    );
  };

  return (
    <FlashListAnimatedBoxContainer storefront={storefront}>
      <RowsInView value={isInFront ? rowsInView : NONE}>
        <DrawnInSight>
          <AnimatedFlashList
            ref={scrollRef}
            data={data.length > 0 ? data : AWAITED}
            renderItem={renderRow}
            keyExtractor={(group, index) => `${index} ${identify(group)}`}
            getItemType={identify}
            onViewableItemsChanged={({ viewableItems }) =>
              setRowsInView(viewableItems.map((row) => row.index))
            }
            viewabilityConfig={SEEN}
            onScroll={onScroll}
            scrollEventThrottle={16}
            overrideProps={clearOfHeader}
            snapToInterval={snapInterval}
            contentContainerStyle={{ paddingTop: contentPaddingTop }}
            scrollIndicatorInsets={{ top: contentPaddingTop, bottom: contentPaddingBottom }}
          />
        </DrawnInSight>
      </RowsInView>
    </FlashListAnimatedBoxContainer>
  );
}
