import { useDispatch, useSelector } from 'react-redux';
import { CountryCode } from '@/shared/domain/country';
import { PurchaseUnlockType } from '@/shared/domain/purchase';
import { appCountrySelector } from '@/state/app/selectors';
import { fetchCustomerPlan, fetchCustomerSpend } from '@/state/customer/actions';
import { customerPlanSelector } from '@/state/customer/selectors';
import { fetchPurchaseProducts } from '@/state/spend/products/actions';
import { fetchRetailer } from '@/state/spend/retailer/actions';
import { setPurchaseUnlockType } from '@/state/spend/unlock/actions';

/**
 * Fetches what a purchase needs, at a shop or anywhere. The older flow also needs the shop's record. The plan is there
 * already, unless the app has failed to fetch it at the start. In the US it is fetched anew, as only the plan says there
 * how a price is split into payments.
 */
export function useLoadECJData(
  isVarboAnywhere?: boolean,
  retailerId?: number,
  departmentId?: number,
  isNewECJ?: boolean,
) {
  const dispatch = useDispatch();
  const isPlanKnown = useSelector(customerPlanSelector) !== undefined;
  const isUS = useSelector(appCountrySelector) === CountryCode.US;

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

  const loadECJData = () => {
    if (!isPlanKnown) dispatch(fetchCustomerPlan.start());
    else if (isUS) dispatch(fetchCustomerPlan.start({ silent: true }));
    if (isVarboAnywhere) loadAnywhere();
    else loadRetailer();
  };
  return { loadECJData };
}
