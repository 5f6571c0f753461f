import { useNavigation, useRoute } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import { useEffect, useState } from 'react';
import { FadeIn } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { toECJParams } from '@/shared/domain/ecjParams';
import type { Retailer } from '@/shared/domain/retailerRecords';
import {
  TrackingDomain,
  TrackingEventType,
  TrackingFeature,
  TrackingSubFeature,
} from '@/shared/domain/tracking';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { storefrontCurrentStoreSelector } from '@/state/customer/selectors';
import { RetailerFiltersEnum } from '@/state/customer/types';
import { fetchRetailers } from '@/state/retailer/actions';
import { TitleNavHeader } from '@/ui/headers/TitleNavHeader';
import { ScreenBox } from '@/ui/layout/ScreenBox';
import { CellInOrder } from '@/ui/lists/CellInOrder';
import { DrawnInSight } from '@/ui/lists/DrawnInSight';
import { CategoryBannerComponent } from '../banners/CategoryBannerComponent';
import { useCategoryBanners } from '../banners/useCategoryBanners';
import { getRetailerListTitle } from '../filters/getRetailerListTitle';
import { AnimatedRetailerResultsItem } from '../resultList/AnimatedRetailerResultsItem';
import { ResultsEnd } from '../resultList/ResultsEnd';
import { useDescribeRetailer } from '../resultList/useDescribeRetailer';
import { useOpenRetailer } from '../resultList/useOpenRetailer';
import { keyOfRetailer } from '../rows/keyOfRetailer';
import { RetailerTagType } from '../rows/RetailerTag';
import { ResultFilters } from './ResultFilters';
import { ScrollViewWithHead } from './ScrollViewWithHead';
import { useRetailerResults } from './useRetailerResults';

const FADE = FadeIn.duration(300);

/** The shops of a category, of some filters or of a link. */
export function RetailerResults() {
  const { params } = useRoute();
  const [opening, setOpening] = useState({ params, count: 0 });
  // A link can ask for another list while the screen is open. A new key then lets the results start afresh.
  if (opening.params !== params) setOpening({ params, count: opening.count + 1 });
  return <Results key={opening.count} />;
}

function Results() {
  const navigation = useNavigation();
  const { title, categoryName, deeplink } = useRouteParams<'RetailerResults'>();
  const storefrontType = useSelector(storefrontCurrentStoreSelector);
  const results = useRetailerResults();
  const { list, page, query, filters } = results;
  const banners = useCategoryBanners(categoryName);
  const describe = useDescribeRetailer();
  const openRetailer = useOpenRetailer();
  const tagOrder = tagOrderOf(filters);

  useEffect(() => {
    mixpanelTrack('categories_retailers_list', {
      event_type: TrackingEventType.SCREEN_VIEW,
      retailer_category: categoryName,
      deep_link: deeplink,
      domain: TrackingDomain.MERCHANT,
      feature: TrackingFeature.STOREFRONT,
      sub_feature: TrackingSubFeature.CATEGORIES,
      ...(deeplink && { from_deep_link: true }),
    });
  }, [categoryName, deeplink]);

  const renderRow = ({ item }: { item: Retailer }) => {
    const params = toECJParams(item);
    return (
      <AnimatedRetailerResultsItem
        entering={FADE}
        {...describe(item)}
        tagOrder={tagOrder}
        onPress={() => openRetailer(params)}
        tracking={{
          eventName: 'category_retailer_result_pressed',
          params: {
            category_name: categoryName,
            category_display_name: title,
            retailer_id: item.id,
            retailer_name: item.companyName,
            storefrontType,
            voucher: params.voucher,
          },
        }}
        testIdPrefix="category"
      />
    );
  };

  return (
    <ScreenBox expanded colorMode="light">
      <TitleNavHeader navigation={navigation} title={title ?? getRetailerListTitle(query)} />
      <DrawnInSight>
        <FlashList
          CellRendererComponent={CellInOrder}
          scrollEventThrottle={16}
          ref={list}
          data={results.retailers}
          renderItem={renderRow}
          keyExtractor={keyOfRetailer}
          renderScrollComponent={ScrollViewWithHead}
          overrideProps={{
            banner: banners && <CategoryBannerComponent {...banners} onRetailerPress={openRetailer} />,
            bar: <ResultFilters results={results} />,
          }}
          // Results are only added at the end, so the list needn't hold its place while rows are added above.
          maintainVisibleContentPosition={{ disabled: true }}
          scrollIndicatorInsets={{ top: 45 }}
          onEndReached={results.loadMore}
          onEndReachedThreshold={0.5}
          ListFooterComponent={
            <ResultsEnd
              loadingKey={fetchRetailers.loadingKey}
              page={page}
              awaitsMore={Boolean(page && page.number < page.totalPages)}
              onRetry={results.fetchNextPage}
            />
          }
          testID="category-retailers-results-list"
        />
      </DrawnInSight>
    </ScreenBox>
  );
}

const { FEE, VOUCHER, REWARDS } = RetailerTagType;

/** The tags that the customer filters by come first, so that they are among the two that a row shows. */
function tagOrderOf(filters: readonly string[]): RetailerTagType[] {
  const wanted = [
    ...(filters.includes(RetailerFiltersEnum.VOUCHER_CODES) ? [VOUCHER] : []),
    ...(filters.includes(RetailerFiltersEnum.HIGH_REWARDS) ? [REWARDS] : []),
  ];
  return [...new Set([...wanted, FEE, VOUCHER, REWARDS])];
}
