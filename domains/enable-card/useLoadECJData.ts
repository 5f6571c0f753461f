import { useDispatch } from 'react-redux';
import { PurchaseUnlockType } from '@/shared/domain/purchase';
import { fetchCustomerSpend } from '@/state/customer/actions';
import { fetchPurchaseProducts } from '@/state/spend/products/actions';
import { fetchRetailer } from '@/state/spend/retailer/actions';
import { setPurchaseUnlockType } from '@/state/spend/unlock/actions';

/** Fetches what a purchase needs, at a shop or anywhere. The older flow also needs the shop's record. */
export function useLoadECJData(
  isVarboAnywhere?: boolean,
  retailerId?: number,
  departmentId?: number,
  isNewECJ?: boolean,
) {
  const dispatch = useDispatch();

  const loadAnywhere = () => {
    dispatch(fetchCustomerSpend.start());
    dispatch(fetchPurchaseProducts.start());
    dispatch(setPurchaseUnlockType(PurchaseUnlockType.ANYWHERE));
  };

  const loadRetailer = () => {
    if (retailerId) {
      if (!isNewECJ) dispatch(fetchRetailer.start({ retailerId, departmentId }));
      dispatch(fetchCustomerSpend.start({ retailerId, departmentId }));
      dispatch(fetchPurchaseProducts.start({ retailerId }));
    }
    dispatch(setPurchaseUnlockType(PurchaseUnlockType.RETAILER));
  };

  return { loadECJData: isVarboAnywhere ? loadAnywhere : loadRetailer };
}
