import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchRetailer } from '@/state/spend/retailer/actions';
import { currentRetailerSelector, retailerSelector } from '@/state/spend/retailer/selectors';
import { LoadFailure } from '@/ui/feedback/LoadFailure';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { FormattedMessage } from '@/ui/text/FormattedMessage';
import { voucherMessages as messages } from './messages';
import { Vouchers } from './Vouchers';
import { VouchersPlaceholder } from './VouchersPlaceholder';

interface VouchersSectionProps {
  /** Whether the shop is known to have vouchers. If not, the section stays hidden until some have been fetched. */
  isPromised: boolean;
}

/** The codes that the shop has at present. */
export function VouchersSection({ isPromised }: VouchersSectionProps) {
  const dispatch = useDispatch();
  const { id: retailerId, departmentId } = useSelector(currentRetailerSelector) ?? {};
  const vouchers = useSelector(retailerSelector)?.vouchers;
  const { success, error } = useRequestState(fetchRetailer.loadingKey);
  const isLoading = !vouchers && !success && !error;

  const load = () => {
    if (retailerId) dispatch(fetchRetailer.start({ retailerId, departmentId }));
  };
  const loadAnew = useEffectEvent(load);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each shop has its own vouchers.
  useEffect(() => loadAnew(), [retailerId, departmentId]);
  if (!isPromised && !vouchers?.length) return null;

  return (
    <Box colorMode="light" p="m" gap={16} testID="ecj-vouchers-section-container">
      <Box horizontal centered gap={8}>
        <Icon name="Voucher" size={24} color="voucherTag" />
        <FormattedMessage {...messages.title} type="Title3" role="heading" aria-level={2} />
      </Box>
      {isLoading && <VouchersPlaceholder />}
      {!isLoading &&
        vouchers?.map((voucher) => <Vouchers key={`${voucher.id}-${voucher.code}`} voucher={voucher} />)}
      {error && !vouchers && <LoadFailure message={messages.failure} onRetry={load} />}
    </Box>
  );
}
