import { useEffect } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch, useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import {
  TrackingContext,
  TrackingDomain,
  TrackingEventType,
  TrackingFeature,
  TrackingSubFeature,
} from '@/shared/domain/tracking';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useProfiledNavigation } from '@/shared/navigation/useProfiledNavigation';
import { useRequestSelector } from '@/shared/store/useRequestState';
import { fetchRetailerCategories, fetchRetailers } from '@/state/retailer/actions';
import { retailerCategoriesSelector } from '@/state/retailer/selectors';
import { Box } from '@/ui/layout/Box';
import { ShopsFailure } from '../loading/ShopsFailure';
import { LoadingSkeleton } from '../resultList/LoadingSkeleton';
import { CategoryListItem } from './CategoryListItem';

const PLACE = {
  domain: TrackingDomain.MERCHANT,
  feature: TrackingFeature.STOREFRONT,
  sub_feature: TrackingSubFeature.CATEGORIES,
};

/** All categories. The storefront itself shows only the top ones. */
export function CategoriesPage() {
  const dispatch = useDispatch();
  const { navigate } = useProfiledNavigation();
  const { bottom } = useSafeAreaInsets();
  const categories = useSelector(retailerCategoriesSelector);
  const status = useRequestSelector(fetchRetailerCategories.loadingKey)?.status;

  useEffect(() => {
    mixpanelTrack(TrackingContext.CATEGORIES_LIST, { event_type: TrackingEventType.SCREEN_VIEW, ...PLACE });
  }, []);

  const choose = (categoryName: string, isSubcategory = false) => {
    mixpanelTrack('categories_list_selected', {
      event_type: TrackingEventType.BUTTON_TAP,
      ...PLACE,
      button_text: categoryName,
      variant: isSubcategory ? 'subcategory' : 'category',
    });
    dispatch(fetchRetailers.start({ categoryName }));
    navigate(RouteNames.RETAILER_RESULTS, { categoryName });
  };

  const isEmpty = categories.length === 0;
  return (
    <Box expanded colorMode="light">
      {isEmpty && status === 'REQUEST' && <LoadingSkeleton />}
      {isEmpty && status === 'ERROR' && (
        <ShopsFailure onRetry={() => dispatch(fetchRetailerCategories.start())} />
      )}
      <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
        {categories.map((category) => (
          <CategoryListItem key={category.id} item={category} onClick={choose} />
        ))}
      </ScrollView>
    </Box>
  );
}
