import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { PurchaseVarboCard } from '@/domains/card/purchase/PurchaseVarboCard';
import { shouldShowAddToWalletButton } from '@/domains/enable-card/shouldShowAddToWalletButton';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { Button } from '@/shared/ui/controls/Button';
import { fetchCustomerSpend } from '@/state/customer/actions';
import { customerInStoreAvailableSelector } from '@/state/customer/selectors';
import { settingsCardPushStatusSelector } from '@/state/settings/selectors';
import { unlockActiveSelector } from '@/state/spend/unlock/selectors';
import { PlaceholderScreen } from './PlaceholderScreen';

/** The purchase at a shop is still to come, but the card for it is there. */
export function RetailerPlaceholderScreen() {
  const dispatch = useDispatch();
  const { navigate } = useNavigation();
  const { retailerId, departmentId, isVarboAnywhere = false } = useRouteParams<'RetailerAnywhere'>();
  const cardPushStatus = useSelector(settingsCardPushStatusSelector);
  const inStoreAvailable = useSelector(customerInStoreAvailableSelector);

  useEffect(() => {
    dispatch(fetchCustomerSpend.start({ retailerId, departmentId }));
  }, [dispatch, retailerId, departmentId]);

  return (
    <PlaceholderScreen>
      <PurchaseVarboCard
        isVarboAnywhere={isVarboAnywhere}
        unlockActive={useSelector(unlockActiveSelector)}
        showAddToWalletButton={shouldShowAddToWalletButton({ cardPushStatus, inStoreAvailable })}
        testID="varbo-card"
      />
      <Button
        title="ECJEnableCard"
        onPress={() => navigate(RouteNames.ECJ_ENABLE_CARD, { retailerId, departmentId })}
        mt="m"
      />
    </PlaceholderScreen>
  );
}
