import { FadeIn } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { mixpanelTrack } from '@/services/analytics';
import type { Voucher } from '@/shared/domain/retailerRecords';
import { TrackingAction, TrackingEventType, TrackingScreenName } from '@/shared/domain/tracking';
import { commonPurchaseTrackingPropertiesSelector } from '@/state/spend/tracking/selectors';
import { unlockActiveSelector } from '@/state/spend/unlock/selectors';
import { AnimatedBox } from '@/ui/layout/AnimatedBox';
import { CopyableVoucher } from './CopyableVoucher';
import { voucherMessages as messages } from './messages';
import { VoucherTerms } from './VoucherTerms';

/** A voucher, whose code is copied by a tap. */
export function Vouchers({ voucher }: { voucher: Voucher }) {
  const { id, code, terms = '' } = voucher;
  const purchase = useSelector(commonPurchaseTrackingPropertiesSelector);
  const unlockActive = useSelector(unlockActiveSelector);

  const track = (action: string) =>
    mixpanelTrack(`card_activated_voucher_${action}`, {
      event_type: TrackingEventType.BUTTON_TAP,
      screen_name: unlockActive
        ? TrackingScreenName.REVIEW_ENABLED_CARD
        : TrackingScreenName.REVIEW_PAYMENT_OPTION,
      voucherId: id,
      ...purchase,
    });

  return (
    <AnimatedBox entering={FadeIn} testID={`voucher-item-${code}`}>
      <CopyableVoucher voucher={voucher} copied={messages.copied} onCopy={() => track('code_copy')}>
        <VoucherTerms
          terms={terms}
          onToggle={(word) => track(`terms_read_${word}_${TrackingAction.PRESSED}`)}
        />
      </CopyableVoucher>
    </AnimatedBox>
  );
}
