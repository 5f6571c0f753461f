import { ScrollView, type ViewStyle } from 'react-native';
import { PillButton } from '@/shared/ui/controls/PillButton';
import { Icon } from '@/shared/ui/icons/Icon';
import type { LegacyRetailerFiltersEnum, RetailerFilter, StoresEnum } from '@/state/customer/types';
import { filterTitles } from '../filters/useRetailerFilters';

interface FilterLabelsProps {
  filters: readonly RetailerFilter[];
  storefrontType: StoresEnum;
  onPress: (filter: LegacyRetailerFiltersEnum) => void;
}

/** The filters that are applied. A press takes one away. */
export const FilterLabels = ({ filters, storefrontType, onPress }: FilterLabelsProps) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} style={ROW} contentContainerStyle={LABELS}>
    {filters.map(({ value }) => (
      <PillButton
        key={value}
        size="medium"
        selected
        title={filterTitles[value]}
        rightItem={<Icon name="Close" color="white" size={8} ml="s" testID="retailer-filter" />}
        contentProps={{ mh: 'm' }}
        onPress={() => onPress(value)}
        tracking={{
          eventName: `retailer_filter_label_${value}_pressed`,
          params: { storefrontType, resultsScreen: true },
        }}
        testID={`filtered-retailers-filter-label-${value.toLowerCase()}`}
      />
    ))}
  </ScrollView>
);

const ROW: ViewStyle = { flexGrow: 0 };
const LABELS: ViewStyle = { minHeight: 48, alignItems: 'center', paddingHorizontal: 16, gap: 8 };
