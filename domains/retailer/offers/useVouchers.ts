import { useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { retailerVouchersSelector } from '@/state/spend/retailer/selectors';

/** The vouchers of the shop on the screen. */
export function useVouchers() {
  const vouchers = useSelector(retailerVouchersSelector);
  const isOn = useLDFlag(BooleanFlag.VOUCHERS);
  return (isOn && vouchers) || [];
}
