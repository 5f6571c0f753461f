import { useRef } from 'react';
import { ScrollView, type ViewStyle } from 'react-native';
import type { LegacyRetailerFiltersEnum, RetailerFilter, StoresEnum } from '@/state/customer/types';
import { PillButton } from '@/ui/controls/PillButton';
import { Icon } from '@/ui/icons/Icon';
import { filterTitles } from '../filters/useRetailerFilters';

interface FilterLabelsProps {
  filters: readonly RetailerFilter[];
  storefrontType: StoresEnum;
  onPress: (filter: LegacyRetailerFiltersEnum) => void;
}

/** In milliseconds. */
const DOUBLE_TAP = 300;

/** The filters that are applied. A press takes one away. */
export function FilterLabels({ filters, storefrontType, onPress }: FilterLabelsProps) {
  const lastPress = useRef(0);
  const press = (filter: LegacyRetailerFiltersEnum) => {
    // The next label has moved under the finger: the second of two taps isn't meant for it.
    if (Date.now() - lastPress.current < DOUBLE_TAP) return;
    lastPress.current = Date.now();
    onPress(filter);
  };
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={ROW} contentContainerStyle={LABELS}>
      {filters.map(({ value }) => (
        <PillButton
          key={value}
          size="medium"
          selected
          title={filterTitles[value]}
          rightItem={<Icon name="Close" color="white" size={8} ml="s" testID="retailer-filter" />}
          contentProps={{ mh: 'm' }}
          onPress={() => press(value)}
          tracking={{
            eventName: `retailer_filter_label_${value}_pressed`,
            params: { storefrontType, resultsScreen: true },
          }}
          testID={`filtered-retailers-filter-label-${value.toLowerCase()}`}
        />
      ))}
    </ScrollView>
  );
}

const ROW: ViewStyle = { flexGrow: 0 };
const LABELS: ViewStyle = { minHeight: 48, alignItems: 'center', paddingHorizontal: 16, gap: 8 };
