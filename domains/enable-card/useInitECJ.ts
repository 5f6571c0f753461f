import { useDispatch, useSelector } from 'react-redux';
import type { ECJParams } from '@/shared/domain/ecjParams';
import { PurchaseUnlockChannel, StoreType } from '@/shared/domain/purchase';
import { storefrontCurrentStoreSelector } from '@/state/customer/selectors';
import { setCurrentRetailer } from '@/state/spend/retailer/actions';
import { calculateStoreType } from '@/state/spend/retailer/selectors';
import { setPurchaseUnlockChannel } from '@/state/spend/unlock/actions';
import { useLoadECJData } from './useLoadECJData';

/** Begins a purchase. With Varbo Anywhere, the customer has yet to say whether they pay online or in store. */
export function useInitECJ({
  isVarboAnywhere,
  retailerId,
  departmentId,
  retailerName,
  retailerStoreType,
  dynamicRewards,
  isNewECJ,
}: ECJParams & { isNewECJ?: boolean }) {
  const dispatch = useDispatch();
  const currentStore = useSelector(storefrontCurrentStoreSelector);
  const { loadECJData } = useLoadECJData(isVarboAnywhere, retailerId, departmentId, isNewECJ);

  const initECJ = ({ saveCurrentRetailer }: { saveCurrentRetailer: boolean }) => {
    loadECJData();
    if (saveCurrentRetailer) {
      const retailer = { companyName: retailerName, storeType: retailerStoreType, dynamicRewards };
      dispatch(setCurrentRetailer({ id: retailerId, departmentId, ...retailer }));
    }
    if (!retailerId) return;
    const store = calculateStoreType(retailerStoreType ?? StoreType.BOTH, currentStore);
    dispatch(setPurchaseUnlockChannel(CHANNELS[store]));
  };
  return { initECJ };
}

const CHANNELS = {
  [StoreType.ONLINE]: PurchaseUnlockChannel.ONLINE,
  [StoreType.INSTORE]: PurchaseUnlockChannel.INSTORE,
};
