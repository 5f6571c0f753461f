import { useDispatch, useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useProfiledNavigation } from '@/shared/navigation/useProfiledNavigation';
import { useFetchMissing } from '@/shared/store/useFetchMissing';
import { useLoading } from '@/shared/store/useRequestState';
import { setStorefrontStore } from '@/state/customer/actions';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { fetchRetailerCategories, fetchRetailers } from '@/state/retailer/actions';
import { retailerCategoriesSelector } from '@/state/retailer/selectors';
import { Box } from '@/ui/layout/Box';
import type { WidgetProps } from '../list/widgetProps';
import { GroupTitle } from '../rows/GroupTitle';
import { CategorySlider } from './CategorySlider';
import { getTopCategories } from './getTopCategories';
import { LoadingSkeleton } from './LoadingSkeleton';

/** The top categories. Each leads to its shops. */
export function RetailerCategoriesSlider({ group, currentStore }: WidgetProps) {
  const dispatch = useDispatch();
  const { navigate } = useProfiledNavigation();
  const isOn = useLDFlag(BooleanFlag.SHOW_RETAILER_CATEGORIES);
  const isLoading = useLoading(fetchRetailerCategories.loadingKey);
  const categories = getTopCategories(useSelector(retailerCategoriesSelector));
  useFetchMissing(fetchRetailerCategories, isOn === true && categories.length === 0);
  if (!isOn || (!isLoading && categories.length === 0)) return null;

  const openCategory = (categoryName: string) => {
    dispatch(setStorefrontStore(currentStore));
    dispatch(fetchRetailers.start({ categoryName }));
    navigate(RouteNames.RETAILER_RESULTS, { categoryName });
  };
  return (
    <Box colorMode="light" pv="l" testID="retailer-categories-slider">
      <GroupTitle title={group.groupName} mb="l" testID="retailer-categories-slider-title" />
      {isLoading ? (
        <LoadingSkeleton />
      ) : (
        <CategorySlider
          categories={categories}
          currentStore={currentStore}
          onCategoryPress={openCategory}
          trackingPrefix="storefront_categories_list"
          testID="retailer-categories-slider"
        />
      )}
    </Box>
  );
}
