import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { RouteNames } from '@/shared/navigation/routeNames';
import { storefrontCurrentStoreSelector } from '@/state/customer/selectors';
import { currentRetailerSelector } from '@/state/spend/retailer/selectors';

/** Leads from the choice of how to pay to the screen that enables the card. */
export function useNavigateToEnableCardScreen(retailerLogo?: string, voucher?: boolean) {
  const { navigate } = useNavigation();
  const storefront = useSelector(storefrontCurrentStoreSelector);
  const retailer = useSelector(currentRetailerSelector);
  const { id, departmentId, companyName, storeType, dynamicRewards } = retailer ?? {};

  const navigateToEnableCard = ({ rewardsEnabled }: { rewardsEnabled: boolean }) =>
    navigate(RouteNames.ECJ_ENABLE_CARD, {
      isVarboAnywhere: !id,
      retailerId: id,
      departmentId,
      storefront,
      retailerName: companyName,
      retailerLogo,
      fromPurchaseSelection: true,
      retailerStoreType: storeType,
      dynamicRewards,
      voucher,
      rewardsEnabled,
    });
  return { navigateToEnableCard };
}
