import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { type ECJParams, toECJParams } from '@/shared/domain/ecjParams';
import type { Retailer } from '@/shared/domain/retailerRecords';
import { StoresEnum } from '@/state/customer/types';
import { recentlySearchedRetailersSelector, recentRetailersSelector } from '@/state/retailer/selectors';
import { useKeyboardRoom } from '@/ui/hooks/useKeyboardRoom';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { SnappingRow } from '@/ui/lists/SnappingRow';
import { CircleRetailer } from '@/ui/retailer/CircleRetailer';
import { keyOfRetailer } from '../rows/keyOfRetailer';
import { messages } from './messages';
import { SearchedRetailer } from './SearchedRetailer';
import { SectionTitle } from './SectionTitle';

const MOST = 5;
const LOGO_SIZE = 44;

interface RecentRetailersProps {
  goToRetailer: (retailer: ECJParams) => void;
}

/** The shops where the customer last bought, and those last opened from a search. Shown until something is typed. */
export function RecentRetailers({ goToRetailer }: RecentRetailersProps) {
  const keyboardRoom = useKeyboardRoom();
  const purchased = useSelector(recentRetailersSelector);
  const searched = useSelector(recentlySearchedRetailersSelector).filter(
    ({ id }) => !purchased.some((retailer) => retailer.id === id),
  );

  const renderLogo = (retailer: Retailer) => {
    const params = toECJParams(retailer);
    return (
      <SelectableBox
        mt="s"
        mb="m"
        activeOpacity={0}
        accessibilityLabel={retailer.companyName}
        onPress={() => goToRetailer(params)}
        tracking={{
          eventName: 'search_result_pressed',
          params: {
            storefrontType: StoresEnum.ONLINE,
            recently_searched: true,
            retailer_id: retailer.id,
            retailer_name: retailer.companyName,
            voucher: params.voucher,
          },
        }}
        testID={`recently-purchased-retailer-${retailer.id}`}
      >
        <CircleRetailer location="recently-purchased" size={LOGO_SIZE} logo={retailer.logos?.main} />
      </SelectableBox>
    );
  };

  return (
    <ScrollView {...keyboardRoom}>
      {purchased.length > 0 && (
        <>
          <SectionTitle {...messages.recentPurchases} />
          <SnappingRow
            items={purchased.slice(0, MOST)}
            keyOf={keyOfRetailer}
            itemWidth={LOGO_SIZE}
            renderItem={renderLogo}
          />
        </>
      )}
      {searched.length > 0 && <SectionTitle {...messages.recentSearches} />}
      {searched.slice(0, MOST).map((retailer, position) => (
        <SearchedRetailer
          key={keyOfRetailer(retailer)}
          retailer={retailer}
          position={position}
          goToRetailer={goToRetailer}
          testIdPrefix="recent-searches"
        />
      ))}
    </ScrollView>
  );
}
