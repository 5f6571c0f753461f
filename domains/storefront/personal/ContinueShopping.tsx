import { useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { toECJParams } from '@/shared/domain/ecjParams';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { continueShoppingRetailerSelector } from '@/state/retailer/selectors';
import { PillButton } from '@/ui/controls/PillButton';
import { Box } from '@/ui/layout/Box';
import type { WidgetProps } from '../list/widgetProps';
import { GroupTitle } from '../rows/GroupTitle';
import { keyOfRetailer } from '../rows/keyOfRetailer';

/** The shops that the customer has looked at lately. */
export function ContinueShopping({ group, onRetailerPress }: WidgetProps) {
  const isOn = useLDFlag(BooleanFlag.CONTINUE_SHOPPING);
  const retailers = useSelector(continueShoppingRetailerSelector);
  if (!isOn || retailers.length === 0) return null;

  return (
    <Box colorMode="light" pt="m" pb="s" testID="continue-shopping-retailers">
      <GroupTitle title={group.groupName} />
      <Box horizontal flexWrap="wrap" mh="m">
        {retailers.map((retailer) => {
          const params = toECJParams(retailer);
          return (
            <PillButton
              key={keyOfRetailer(retailer)}
              title={retailer.companyName}
              size="medium"
              colorMode="light"
              border
              mt="m"
              mr="s"
              onPress={() => onRetailerPress(params)}
              tracking={{
                eventName: 'continue_shopping_pressed',
                params: { retailerId: retailer.id, voucher: params.voucher, screen: 'storefront' },
              }}
              testID={`btn-continue-shopping-${retailer.id}`}
            />
          );
        })}
      </Box>
    </Box>
  );
}
