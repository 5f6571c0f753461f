import { useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { TrackingScreenName } from '@/shared/domain/tracking';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { retailerCategoriesSelector, retailerTotalSelector } from '@/state/retailer/selectors';
import { Box } from '@/ui/layout/Box';
import { useBottomSheetModalBehaviour } from '@/ui/overlays/useBottomSheetModalBehaviour';
import { FilterPills } from '../filters/FilterPills';
import { hasPayOver3MonthsSelector } from '../hasPayOver3MonthsSelector';
import { OptionDrawer, SectionType } from '../optionDrawer/OptionDrawer';
import { messages } from './messages';
import { RetailersTotal } from './RetailersTotal';
import { resultPills } from './resultPills';
import type { useRetailerResults } from './useRetailerResults';

/** The filters, and how many shops the results hold. Neither is shown when a link names its shops by `ids`. */
export function ResultFilters({ results }: { results: ReturnType<typeof useRetailerResults> }) {
  const { filters, subcategory, page, toggleFilter, chooseSubcategory } = results;
  const { categoryName, ids } = useRouteParams<'RetailerResults'>();
  const hasPills = useLDFlag(BooleanFlag.RETAILER_PAGE_FILTER_PILLS);
  const hasPayOver3Months = useSelector(hasPayOver3MonthsSelector);
  const total = useSelector(retailerTotalSelector);
  const category = useSelector(retailerCategoriesSelector).find(({ name }) => name === categoryName);
  const { sheetModalRef, handleOpen, handleClose } = useBottomSheetModalBehaviour();
  if (!hasPills || ids !== undefined) return null;

  const subcategories = category?.subcategories ?? [];
  const pills = resultPills({
    filters,
    subcategory,
    hasSubcategories: subcategories.length > 0,
    hasPayOver3Months,
    openSubcategories: handleOpen,
    leaveSubcategory: () => chooseSubcategory(undefined),
  });
  return (
    <Box colorMode="light">
      <FilterPills
        animated
        pills={pills}
        filtersEnabled={filters}
        toggleFilterEnabled={toggleFilter}
        screenName={TrackingScreenName.CATEGORY_RETAILERS_LIST}
        pv="s"
      />
      <RetailersTotal total={total} currentCount={page?.totalElements} pl="m" pb="s" />
      {subcategories.length > 0 && (
        <OptionDrawer
          ref={sheetModalRef}
          sections={[
            {
              title: messages.subCategories,
              type: SectionType.Single,
              data: subcategories.map(({ name }) => ({ value: name, label: name })),
            },
          ]}
          onCTAClick={([picked]) => chooseSubcategory(picked?.[0])}
          onClose={handleClose}
          testID="option-drawer"
        />
      )}
    </Box>
  );
}
