import { useContext } from 'react';
import { useSelector } from 'react-redux';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { ECJParams } from '@/shared/domain/ecjParams';
import { PurchaseUnlockType } from '@/shared/domain/purchase';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useProfiledNavigation } from '@/shared/navigation/useProfiledNavigation';
import { activePurchaseUnlockSelector } from '@/state/customer/selectors';
import { useLDFlag } from '@/state/flags/useLDFlag';
import { ECJContext } from './ECJContext';

/** Leads into a purchase, at a shop or anywhere. */
export function useECJ() {
  const { navigate } = useProfiledNavigation();
  const isNewFlowOn = useLDFlag(BooleanFlag.NEW_ECJ_FLOW_ENABLED);
  const unlock = useSelector(activePurchaseUnlockSelector);
  const openDrawer = useContext(ECJContext)?.setECJParams;

  const navigateToECJ = (params: ECJParams) => {
    const { retailerId, departmentId, storefront } = params;
    // A purchase without a shop is one with Varbo Anywhere, whatever the caller says.
    const isVarboAnywhere = !retailerId;
    const isUnlocked = isVarboAnywhere
      ? unlock?.purchaseUnlockType === PurchaseUnlockType.ANYWHERE
      : unlock?.retailerId === retailerId;

    if (!isNewFlowOn) {
      const shop = { retailerId, departmentId, isVarboAnywhere, storefront };
      navigate(RouteNames.ECJ_STACK, { screen: RouteNames.RETAILER_ANYWHERE, params: shop });
    } else if (isUnlocked) {
      navigate(RouteNames.ECJ_ENABLE_CARD, { ...params, isVarboAnywhere });
    } else {
      openDrawer?.({ ...params, isVarboAnywhere });
    }
  };
  return { navigateToECJ };
}
