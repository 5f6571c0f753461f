import { useSelector } from 'react-redux';
import { useECJ } from '@/domains/enable-card/useECJ';
import type { ECJParams } from '@/shared/domain/ecjParams';
import { storefrontCurrentStoreSelector } from '@/state/customer/selectors';

/** Opens the purchase at a shop, for the storefront tab that the customer comes from. */
export function useOpenRetailer() {
  const storefront = useSelector(storefrontCurrentStoreSelector);
  const { navigateToECJ } = useECJ();
  return (retailer: ECJParams) => navigateToECJ({ ...retailer, isVarboAnywhere: false, storefront });
}
