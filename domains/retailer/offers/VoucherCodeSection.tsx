import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { voucherMessages as messages } from './messages';
import { useVouchers } from './useVouchers';
import { VoucherCode } from './VoucherCode';

/** The codes for the shop that the card is enabled for. */
export function VoucherCodeSection() {
  const vouchers = useVouchers();
  if (vouchers.length === 0) return null;
  return (
    <Box p="l" gap={16}>
      <FormattedMessage {...messages.voucherCodes} type="Title2" role="heading" aria-level={2} />
      {vouchers.map((voucher) => (
        <VoucherCode key={voucher.id} voucher={voucher} />
      ))}
    </Box>
  );
}
