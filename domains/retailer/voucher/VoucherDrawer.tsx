import { useNavigation } from '@react-navigation/native';
import { type RefObject, useState } from 'react';
import { useSelector } from 'react-redux';
import { useCustomerSignatures } from '@/domains/enable-card/unlock/useCustomerSignatures';
import type { Voucher } from '@/shared/domain/retailerRecords';
import { RouteNames } from '@/shared/navigation/routeNames';
import { retailerNameSelector } from '@/state/spend/retailer/selectors';
import { TouchableIcon } from '@/ui/controls/TouchableIcon';
import { Box } from '@/ui/layout/Box';
import { type BottomSheetHandle, BottomSheetModal } from '@/ui/overlays/BottomSheetModal';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { LoanAgreement } from '../unlock/LoanAgreement';
import { useIsUnlockPossible } from '../unlock/useIsUnlockPossible';
import { EnableCardButton } from './EnableCardButton';
import { drawerMessages as messages } from './messages';
import { useDrawerEvents } from './useDrawerEvents';
import { VoucherOption } from './VoucherOption';

interface VoucherDrawerProps {
  ref: RefObject<BottomSheetHandle | null>;
  vouchers: Voucher[];
  /** The card is being enabled, or may be already. */
  isLoading: boolean;
}

/** Lets the customer take a voucher along to the shop. */
export function VoucherDrawer({ ref, vouchers, isLoading }: VoucherDrawerProps) {
  const { navigate, goBack, isFocused } = useNavigation();
  const companyName = useSelector(retailerNameSelector);
  const isPossible = useIsUnlockPossible({ isInStore: false });
  const { required, acceptedIfRequired } = useCustomerSignatures().USLoanAgreement;
  const { trackClose, trackSelection, trackEnabling } = useDrawerEvents();
  const [selectedId, setSelectedId] = useState<Voucher['id'] | null>(null);

  const close = () => ref.current?.dismiss();
  const select = ({ id }: Voucher) => {
    setSelectedId(id === selectedId ? null : id);
    trackSelection(id);
  };
  const enableCard = () => {
    const voucher = vouchers.find(({ id }) => id === selectedId);
    trackEnabling(voucher?.id);
    navigate(RouteNames.RETAILER_INTERSTITIAL, { voucher: voucher ?? null });
  };

  const footer = (
    <EnableCardButton
      onButtonPress={enableCard}
      disabled={!isPossible || !acceptedIfRequired || isLoading}
      loanAgreement={
        required && (
          <LoanAgreement
            unlockButtonEnabled={isPossible}
            isLoading={isLoading}
            onLoadAgreementPress={trackClose}
          />
        )
      }
    />
  );
  return (
    <BottomSheetModal
      ref={ref}
      enablePanDownToClose={false}
      onBack={goBack}
      // Not reported when the drawer closes because the customer goes on to another screen.
      onDismiss={() => isFocused() && trackClose()}
      footer={footer}
    >
      <Box alignItems="flex-end" ph="m" pt="s">
        <TouchableIcon
          iconName="Close"
          colorMode="light"
          size={14}
          onPress={close}
          accessibilityLabel="Close"
          testID="vouchers-drawer-close-button"
        />
      </Box>
      <Box p="m" gap={8}>
        <FormattedMessage {...messages.title} values={{ companyName }} type="Title2Regular" role="heading" />
        <FormattedMessage {...messages.subTitle} color="darkGrey" />
      </Box>
      {vouchers.map((voucher) => (
        <VoucherOption
          key={voucher.id}
          voucher={voucher}
          selected={voucher.id === selectedId}
          onVoucherPress={() => select(voucher)}
          mh="m"
        />
      ))}
    </BottomSheetModal>
  );
}
