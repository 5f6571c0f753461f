import { useWindowDimensions } from 'react-native';
import { useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import { TrackingAction, TrackingContext, TrackingItem } from '@/shared/domain/tracking';
import { colors } from '@/shared/theme/colors';
import { retailerSelector } from '@/state/spend/retailer/selectors';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { useBottomSheetModalBehaviour } from '@/ui/overlays/useBottomSheetModalBehaviour';
import { CenteredFormattedMessage } from '@/ui/text/CenteredFormattedMessage';
import { useVouchers } from '../offers/useVouchers';
import { bannerMessages as messages } from './messages';
import { VoucherDrawer } from './VoucherDrawer';

/** In points. In a lower window the banner takes less room. */
const LOW_WINDOW = 700;

/** Tells of the shop's vouchers, and opens them. */
export function VoucherFound({ isLoading }: { isLoading: boolean }) {
  const { height } = useWindowDimensions();
  const vouchers = useVouchers();
  const { companyName, id } = useSelector(retailerSelector) ?? {};
  const { sheetModalRef, handleOpen } = useBottomSheetModalBehaviour();
  if (vouchers.length === 0) return null;

  const open = () => {
    handleOpen();
    mixpanelTrack([TrackingContext.VOUCHER_DRAWER, TrackingItem.SCREEN, TrackingAction.VIEWED].join('_'));
  };
  return (
    <>
      <SelectableBox
        onPress={open}
        horizontal
        centered
        justifyContent="center"
        gap={8}
        width="100%"
        minHeight={height < LOW_WINDOW ? 48 : 64}
        ph="m"
        backgroundColor={colors.paleBlue}
        trackingContext="ecj_voucher_banner"
        tracking={{ params: { retailerName: companyName, retailerId: id } }}
        testID="voucher-found-banner"
      >
        {/* As wide as the arrow, so that the text stands in the middle. */}
        <Box width={18} />
        <CenteredFormattedMessage
          {...messages.voucherFound}
          values={{ quantity: vouchers.length, plural: vouchers.length > 1 ? 's' : '' }}
          type="Title3Regular"
          expanded
        />
        <Icon name="ChevronRight" color="black" width={18} height={16} />
      </SelectableBox>
      <VoucherDrawer ref={sheetModalRef} vouchers={vouchers} isLoading={isLoading} />
    </>
  );
}
