import { useSelector } from 'react-redux';
import { CopyableVoucher } from '@/domains/enable-card/enable/CopyableVoucher';
import { mixpanelTrack } from '@/services/analytics';
import type { Voucher } from '@/shared/domain/retailerRecords';
import { currentRetailerSelector } from '@/state/spend/retailer/selectors';
import { voucherMessages as messages } from './messages';
import { ReadMoreExpandable } from './ReadMoreExpandable';

export function VoucherCode({ voucher }: { voucher: Voucher }) {
  const { id: retailerId, companyName: retailerName } = useSelector(currentRetailerSelector) ?? {};
  const trackCopy = () =>
    mixpanelTrack('card_activated_voucher_code_copy', { retailerId, retailerName, voucherId: voucher.id });

  return (
    <CopyableVoucher voucher={voucher} copied={messages.copied} onCopy={trackCopy}>
      {voucher.terms && (
        <ReadMoreExpandable
          title={messages.offerTermsTitle}
          body={voucher.terms}
          trackingContext="card_activated_voucher_terms"
          ph="m"
          pb="m"
        />
      )}
    </CopyableVoucher>
  );
}
