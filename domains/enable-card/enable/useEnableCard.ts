import { useIsFocused, useNavigation, useRoute } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { useIntl } from 'react-intl';
import { useDispatch, useSelector } from 'react-redux';
import { toast } from '@/shared/device/toast';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchCustomerSpend, setRetailerRewards, setVarboAnywhereRewards } from '@/state/customer/actions';
import { customerSpendRetailerIdSelector } from '@/state/customer/selectors';
import { clearPurchaseUnlockProduct, fetchPurchaseProducts } from '@/state/spend/products/actions';
import { retailerPurchaseUnlockProductSelector } from '@/state/spend/products/selectors';
import { currentRetailerSelector } from '@/state/spend/retailer/selectors';
import { unlockActiveSelector } from '@/state/spend/unlock/selectors';
import { useWhen } from '@/ui/hooks/useWhen';
import { ECJContext } from '../ECJContext';
import { useCardUnlockRequestState } from '../unlock/useCardUnlockRequestState';
import { useRetailerUnlock } from '../unlock/useRetailerUnlock';
import { useInitECJ } from '../useInitECJ';
import { screenMessages as messages } from './messages';
import { useShoppingTrip } from './useShoppingTrip';

/** Enables the card, and follows what becomes of it. */
export function useEnableCard() {
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const { navigate, goBack, getState } = useNavigation();
  const { key } = useRoute();
  const isFocused = useIsFocused();
  const drawer = useContext(ECJContext);
  const params = useRouteParams<'ECJEnableCard'>();
  const { isVarboAnywhere, retailerId, departmentId, fromPurchaseSelection = false, rewardsEnabled } = params;

  const unlockActive = useSelector(unlockActiveSelector);
  const spend = useRequestState(fetchCustomerSpend.loadingKey);
  const products = useRequestState(fetchPurchaseProducts.loadingKey);
  const { cardUnlocking, cardUnlockError } = useCardUnlockRequestState();
  const { initECJ } = useInitECJ({ ...params, isNewECJ: true });
  const { unlock, redirect, unlockIsLoading } = useRetailerUnlock({
    isVarboAnywhere,
    isNewECJ: true,
    onEnd: (isUnlocked, refusal) => {
      setUnlocked(isUnlocked);
      setRefused(refusal !== undefined);
      if (!isUnlocked) toast.error(refusal || formatMessage(messages.genericErrorMessage));
    },
  });

  const [hasBegun, setBegun] = useState(fromPurchaseSelection);
  const [isHidden, setHidden] = useState(false);
  const [hasReturned, setReturned] = useState(false);
  const [hasUnlocked, setUnlocked] = useState(false);
  const [isRefused, setRefused] = useState(false);
  const cardUnlocked = unlockActive || hasUnlocked;
  // The purchase may be made while another screen covers this one. The card stays hidden until that has been checked.
  // If this screen has been closed, nothing is hidden: it only fades out.
  useWhen(!isFocused && cardUnlocked, () => {
    if (getState()?.routes.some((route) => route.key === key)) setHidden(true);
  });
  // On a screen above this one the customer may have begun another purchase, at another shop or at this one.
  const isCurrent = useSelector(currentRetailerSelector)?.id === retailerId;
  const isChosen = useSelector(retailerPurchaseUnlockProductSelector) !== null;
  const isSpendHere = useSelector(customerSpendRetailerIdSelector) === retailerId;

  const findStage = () => {
    // While the card is being enabled, the products are only fetched to see whether the choice still holds.
    if (!hasBegun || isHidden || spend.loading || (products.loading && !cardUnlocking)) return 'loading';
    if (!isCurrent) return 'outdated';
    // The spend record was last fetched without this shop, and doesn't say whether the card is enabled here.
    if (!isSpendHere) return 'unknown';
    if (unlockActive || cardUnlocking) return 'ready';
    if (spend.error) return 'failed';
    // The customer has been away, and the card isn't enabled: the purchase was made or given up.
    if (hasReturned) return 'over';
    // Outdated if the app wrongly took the card for enabled, or if another purchase has begun at this shop.
    return hasUnlocked || (fromPurchaseSelection && isChosen) ? 'ready' : 'outdated';
  };
  const stage = findStage();

  const load = () => initECJ({ saveCurrentRetailer: true });
  const refresh = () => dispatch(fetchCustomerSpend.start({ retailerId, departmentId }));

  useWhen(!hasBegun, () => {
    dispatch(clearPurchaseUnlockProduct());
    load();
    setBegun(true);
  });

  useEffect(() => {
    const setRewards = isVarboAnywhere ? setVarboAnywhereRewards : setRetailerRewards;
    dispatch(setRewards(rewardsEnabled ?? false));
  }, [dispatch, isVarboAnywhere, rewardsEnabled]);

  const comeBack = () => {
    setHidden(false);
    // While the card is being enabled, only the outcome of that decides what comes next.
    if (cardUnlocking) return;
    // Fetching the spend record is enough, unless the customer has looked at another shop on a screen above this one.
    if (isCurrent) refresh();
    else load();
    setReturned(true);
  };
  useWhen(isFocused, () => {
    if (isHidden) comeBack();
  });
  useShoppingTrip({
    onLeave: () => isFocused && setHidden(true),
    onReturn: () => isFocused && comeBack(),
  });

  const openDashboard = () => navigate(RouteNames.DASHBOARD);
  // After a refusal the customer chooses anew how to pay. `stage` stays the same, so that the page fades out as it is.
  const due = isRefused ? 'outdated' : stage;
  // Acts on each new stage.
  useWhen(isFocused && due, () => {
    if (due === 'unknown') refresh();
    if (due === 'over') openDashboard();
    if (due === 'outdated') {
      goBack();
      drawer?.setECJParams(params);
    }
  });

  return {
    stage,
    /** The page is being closed or covered. */
    isLeaving: !isFocused && !isHidden,
    unlockActive,
    load,
    close: openDashboard,
    control: {
      onButtonPress: cardUnlocked ? redirect : unlock,
      unlockInProgress: unlockIsLoading,
      cardUnlocked,
      cardUnlockError,
    },
  };
}
