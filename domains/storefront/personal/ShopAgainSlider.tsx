import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { MixpanelExperiment } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { useMixpanelExperiment } from '@/services/useMixpanelExperiment';
import { toECJParams } from '@/shared/domain/ecjParams';
import { PurchaseUnlockType } from '@/shared/domain/purchase';
import type { Retailer } from '@/shared/domain/retailerRecords';
import type { SpacingProps } from '@/shared/theme/spacing';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { shopAgainRetailersSelector } from '@/state/retailer/selectors';
import { Box } from '@/ui/layout/Box';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { SnappingRow } from '@/ui/lists/SnappingRow';
import { CircleRetailer } from '@/ui/retailer/CircleRetailer';
import type { WidgetProps } from '../list/widgetProps';
import { GroupTitle } from '../rows/GroupTitle';
import { keyOfRetailer } from '../rows/keyOfRetailer';
import { messages } from './messages';

interface Look {
  /** In points, like the gap. */
  size: number;
  gap: number;
  title: SpacingProps;
  block: SpacingProps;
}

const WITH_NAMES: Look = { size: 74, gap: 20, title: { mb: 'l' }, block: { pb: 's' } };
const LOGOS_ONLY: Look = { size: 44, gap: 16, title: { pb: 'xs', mb: 's' }, block: {} };

/** In points. On a narrow phone the gaps shrink to leave this much room, so that part of the fourth logo shows. */
const ROOM_FOR_LOGOS = 297;

/** The shops where the customer has bought before. */
export function ShopAgainSlider({ onRetailerPress }: Pick<WidgetProps, 'onRetailerPress'>) {
  const retailers = useSelector(shopAgainRetailersSelector);
  const hasNoNames = useLDFlag(BooleanFlag.SHOP_AGAIN_NO_COMPANY_NAME);
  const { width } = useWindowDimensions();
  useMixpanelExperiment(true, {
    experimentName: MixpanelExperiment.ShopAgainNoCompanyName,
    variantName: String(hasNoNames),
  });
  if (retailers.length === 0) return null;

  const { size, gap, title, block } = hasNoNames ? LOGOS_ONLY : WITH_NAMES;
  const renderLogo = (retailer: Retailer) => {
    const { id, companyName, logos } = retailer;
    const params = toECJParams(retailer);
    return (
      <SelectableBox
        activeOpacity={0}
        accessibilityLabel={companyName}
        onPress={() => onRetailerPress(params)}
        tracking={{
          eventName: 'shop_again_retailer_pressed',
          params: {
            retailerId: id,
            label: companyName,
            voucher: params.voucher,
            screen: 'storefront',
            purchaseUnlockType: PurchaseUnlockType.RETAILER,
          },
        }}
        testID={`shop-again-retailer-${id}`}
      >
        <CircleRetailer
          location="shop-again"
          size={size}
          logo={logos?.main}
          name={hasNoNames ? undefined : companyName}
        />
      </SelectableBox>
    );
  };

  return (
    <Box colorMode="light" pt="xl" {...block}>
      <GroupTitle title={messages.shopAgain} {...title} />
      <SnappingRow
        items={retailers}
        keyOf={keyOfRetailer}
        itemWidth={size}
        gap={Math.min(gap, (width - ROOM_FOR_LOGOS) / 2)}
        renderItem={renderLogo}
        testID="shop-again-retailer-slider"
      />
    </Box>
  );
}
