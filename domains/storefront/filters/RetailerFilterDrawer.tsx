import { useNavigation } from '@react-navigation/native';
import { type Ref, useState } from 'react';
import { useIntl } from 'react-intl';
import { useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRequestSelector } from '@/shared/store/useRequestState';
import { storefrontCurrentStoreSelector } from '@/state/customer/selectors';
import { LegacyRetailerFiltersEnum, type RetailerFilter } from '@/state/customer/types';
import { fetchFilteredRetailersTotal } from '@/state/retailer/actions';
import { Button } from '@/ui/controls/Button';
import { Toggle } from '@/ui/controls/Toggle';
import { useWhen } from '@/ui/hooks/useWhen';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { Divider } from '@/ui/layout/Divider';
import { FeedbackListItem } from '@/ui/lists/FeedbackListItem';
import { type BottomSheetHandle, BottomSheetModal } from '@/ui/overlays/BottomSheetModal';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { filterDrawerMessages as messages } from './filterDrawerMessages';
import { FilterDrawParent, filterTitles, useRetailerFilters } from './useRetailerFilters';

interface RetailerFilterDrawerProps {
  ref: Ref<BottomSheetHandle>;
  parentScreen: FilterDrawParent;
  drawerVisible: boolean;
  onClose: () => void;
}

/** Chooses the filters, and says how many shops they leave before they are applied. */
export function RetailerFilterDrawer({
  ref,
  parentScreen,
  drawerVisible,
  onClose,
}: RetailerFilterDrawerProps) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const storefrontType = useSelector(storefrontCurrentStoreSelector);
  const countStatus = useRequestSelector(fetchFilteredRetailersTotal.loadingKey)?.status;
  const [isChanged, setChanged] = useState(false);
  const {
    filters,
    filtersSelected,
    toggleFilters,
    clearAllFilters,
    lastAppliedFilters,
    onShowBrands,
    totalResults,
  } = useRetailerFilters(storefrontType);
  const isOnDashboard = parentScreen === FilterDrawParent.dashboard;

  useWhen(drawerVisible, () => {
    // On the dashboard, filters that were chosen but not applied are still chosen when the drawer opens again.
    if (!isOnDashboard || !isChanged) lastAppliedFilters();
  });

  const toggle = ({ value: filter, checked }: RetailerFilter) => {
    toggleFilters(filter);
    setChanged(true);
    const event = `retailer_filter_drawer_${filter}_pressed`;
    mixpanelTrack(event, { storefrontType, parentScreen, filter, checked: !checked });
  };

  const applyEvent = {
    eventName: 'retailer_filter_drawer_show_brands_pressed',
    params: { parentScreen, filters: JSON.stringify(filters), storefrontType },
  };
  const apply = () => {
    onShowBrands();
    onClose();
    if (isOnDashboard) {
      setChanged(false);
      navigate(RouteNames.FILTERED_RETAILERS);
    }
    mixpanelTrack(applyEvent.eventName, applyEvent.params);
  };

  const isCounting = countStatus === 'REQUEST';
  const hasCount = filtersSelected && countStatus === 'SUCCESS';
  return (
    <BottomSheetModal ref={ref} onDismiss={onClose}>
      <Box horizontal centered justifyContent="flex-end" height={56} ph="l" testID="retailer-filter-header">
        {filtersSelected && (
          <Button
            variant="text"
            title={messages.clearAll}
            titleType="Caption"
            onPress={() => clearAllFilters(parentScreen)}
            testID="btn-clear-all-filters"
          />
        )}
      </Box>
      <Box testID="retailer-filter-drawer">
        {filters.map((filter) => (
          <FilterRow key={filter.value} filter={filter} onPress={() => toggle(filter)} />
        ))}
      </Box>
      <Box p="m">
        <Button
          title={
            hasCount ? formatMessage(messages.showBrandsWithCount, { totalResults }) : messages.showBrands
          }
          onPress={apply}
          disabled={!filtersSelected || isCounting}
          activity={isCounting}
          tracking={applyEvent}
          testID="btn-retailer-filter-show-brands"
        />
      </Box>
    </BottomSheetModal>
  );
}

function FilterRow({ filter: { value, checked }, onPress }: { filter: RetailerFilter; onPress: () => void }) {
  const { VOUCHER_CODES, HIGH_REWARDS, LOW_FEES } = LegacyRetailerFiltersEnum;
  return (
    <>
      {value === HIGH_REWARDS && <FormattedMessage {...messages.title} type="Title3" role="heading" m="l" />}
      <FeedbackListItem
        title={filterTitles[value]}
        onPress={onPress}
        active={checked}
        rightItem={
          value === VOUCHER_CODES ? (
            <Toggle value={checked} />
          ) : (
            <Icon
              name={checked ? 'RadioButtonOn' : 'RadioButtonOff'}
              color={checked ? 'forestGreen' : 'darkGrey'}
              size={24}
            />
          )
        }
        testID={`retailer-filter-item-${value.toLowerCase()}`}
      />
      <Divider mh={value === LOW_FEES ? 'none' : 'm'} />
    </>
  );
}
