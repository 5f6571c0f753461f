import { MixpanelExperiment, mixpanelTrack } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { useMixpanelExperiment } from '@/services/useMixpanelExperiment';
import { CountryCode } from '@/shared/domain/country';
import { useCountry } from '@/state/app/useCountry';
import { StoresEnum } from '@/state/customer/types';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { TouchableIcon } from '@/ui/controls/TouchableIcon';
import { Box } from '@/ui/layout/Box';
import { OnlineOnly } from './OnlineOnly';
import { SearchBox } from './SearchBox';

export interface SearchBarProps {
  onSearch: () => void;
  onFilter: () => void;
}

/** Leads to the search screen and, on the online tab, to the filters. */
export function SearchBar({ onSearch, onFilter }: SearchBarProps) {
  const { countryCode } = useCountry();
  const hasRotatingTerms = useLDFlag(BooleanFlag.STOREFRONT_SEARCH_ROTATING_PLACEHOLDERS);
  const hasFilter = useLDFlag(BooleanFlag.STOREFRONT_RETAILER_FILTER);
  useMixpanelExperiment(true, {
    experimentName: MixpanelExperiment.StorefrontSearchRotatingPlaceholders,
    variantName: String(Boolean(hasRotatingTerms)),
  });
  return (
    <Box horizontal centered ph="m">
      <SearchBox onSearch={onSearch} rotates={hasRotatingTerms && countryCode === CountryCode.GB} />
      {hasFilter && (
        <OnlineOnly style={{ width: 20, marginLeft: 16 }} away={AWAY}>
          <FilterButton onFilter={onFilter} />
        </OnlineOnly>
      )}
    </Box>
  );
}

/** Cuts off the hidden filter button: otherwise it reaches past the screen, and the list can be moved sideways. */
const AWAY = { width: 0, marginLeft: 0, overflow: 'hidden' } as const;

function FilterButton({ onFilter }: Pick<SearchBarProps, 'onFilter'>) {
  const press = () => {
    onFilter();
    const where = { storefrontType: StoresEnum.ONLINE, resultsScreen: false };
    mixpanelTrack('retailer_filter_button_pressed', where);
  };
  return (
    <TouchableIcon
      iconName="Filter"
      colorMode="dark"
      color="slate"
      size={20}
      hitSlop={5}
      onPress={press}
      accessibilityLabel="Filter"
      testID="storefront-btn-retailer-filter"
    />
  );
}
