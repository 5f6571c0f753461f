import { useSelector } from 'react-redux';
import { toECJParams } from '@/shared/domain/ecjParams';
import { StoreType } from '@/shared/domain/purchase';
import type { Retailer } from '@/shared/domain/retailerRecords';
import { settingsCardPushStatusSelector } from '@/state/settings/selectors';
import { SnappingRow } from '@/ui/lists/SnappingRow';
import { ROWS_BEFORE_GROUPS, type WidgetProps } from '../list/widgetProps';
import { GroupContainer } from './GroupContainer';
import { keyOfRetailer } from './keyOfRetailer';
import { CardDimensions, StorefrontCard } from './StorefrontCard';

interface RetailerGroupSliderProps extends Omit<WidgetProps, 'timeout'> {
  testID?: string;
}

/** A row of shop cards with a title. */
export function RetailerGroupSlider({
  group: { groupName, retailerList = [] },
  groupIndex,
  currentStore,
  onRetailerPress,
  testID = 'retailer-slider',
}: RetailerGroupSliderProps) {
  const canPayInStore = useSelector(settingsCardPushStatusSelector)?.availableWallets?.length;
  const retailers = retailerList.filter(({ storeType }) => canPayInStore || storeType !== StoreType.INSTORE);
  if (retailers.length === 0) return null;

  const renderCard = (retailer: Retailer, index: number) => {
    const params = toECJParams(retailer);
    return (
      <StorefrontCard
        retailer={retailer}
        currentStore={currentStore}
        onPress={() => onRetailerPress(params)}
        tracking={{
          params: {
            label: retailer.companyName,
            retailer_id: retailer.id,
            voucher: params.voucher,
            index_group: groupIndex - ROWS_BEFORE_GROUPS,
            group_name: groupName,
            index_retailer: index + 1,
            component_mode: 'portrait',
            currentStore,
          },
        }}
      />
    );
  };

  return (
    <GroupContainer title={groupName}>
      <SnappingRow
        items={retailers}
        keyOf={keyOfRetailer}
        itemWidth={CardDimensions.width}
        renderItem={renderCard}
        testID={testID}
      />
    </GroupContainer>
  );
}
