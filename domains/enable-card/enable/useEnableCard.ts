import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { useDispatch, useSelector } from 'react-redux';
import { toast } from '@/shared/device/toast';
import { RouteNames } from '@/shared/navigation/routeNames';
import { useRouteParams } from '@/shared/navigation/routeParams';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchCustomerSpend, setRetailerRewards, setVarboAnywhereRewards } from '@/state/customer/actions';
import { clearPurchaseUnlockProduct, fetchPurchaseProducts } from '@/state/spend/products/actions';
import { currentRetailerSelector } from '@/state/spend/retailer/selectors';
import { unlockActiveSelector } from '@/state/spend/unlock/selectors';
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
  const { navigate, goBack } = useNavigation();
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
    onEnd: (isUnlocked) => {
      setUnlocked(isUnlocked);
      if (!isUnlocked) toast.error(formatMessage(messages.genericErrorMessage));
    },
  });

  const [isHidden, setHidden] = useState(!fromPurchaseSelection);
  const [hasReturned, setReturned] = useState(false);
  const [hasUnlocked, setUnlocked] = useState(false);
  const cardUnlocked = unlockActive || hasUnlocked;
  // Above this screen the customer may have begun to buy elsewhere.
  const isCurrent = useSelector(currentRetailerSelector)?.id === retailerId;

  const findStage = () => {
    if (isHidden || spend.loading || products.loading) return 'loading';
    if (!isCurrent) return 'outdated';
    if (unlockActive || cardUnlocking) return 'ready';
    // The purchase was made, or the customer has thought better of it.
    if (hasReturned) return 'over';
    if (spend.error) return 'failed';
    // The app held the card for enabled, but it isn't any more.
    return fromPurchaseSelection || hasUnlocked ? 'ready' : 'outdated';
  };
  const stage = findStage();

  const start = useEffectEvent(() => {
    if (!fromPurchaseSelection) {
      dispatch(clearPurchaseUnlockProduct());
      initECJ({ saveCurrentRetailer: true });
    }
    setHidden(false);
  });
  useEffect(() => start(), []);

  useEffect(() => {
    const setRewards = isVarboAnywhere ? setVarboAnywhereRewards : setRetailerRewards;
    dispatch(setRewards(rewardsEnabled ?? false));
  }, [dispatch, isVarboAnywhere, rewardsEnabled]);

  const refresh = () => dispatch(fetchCustomerSpend.start({ retailerId, departmentId }));

  useShoppingTrip({
    onLeave: () => setHidden(true),
    onReturn: () => {
      setHidden(false);
      // Its outcome decides how it goes on.
      if (cardUnlocking) return;
      refresh();
      setReturned(true);
    },
  });

  const openDashboard = () => navigate(RouteNames.DASHBOARD);
  const moveOn = useEffectEvent(() => {
    if (stage === 'over') openDashboard();
    if (stage === 'outdated') {
      goBack();
      drawer?.setECJParams(params);
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each stage moves on once.
  useEffect(() => {
    if (isFocused) moveOn();
  }, [isFocused, stage]);

  return {
    stage,
    unlockActive,
    refresh,
    close: () => {
      openDashboard();
      setHidden(true);
    },
    control: {
      onButtonPress: cardUnlocked ? redirect : unlock,
      unlockInProgress: unlockIsLoading,
      cardUnlocked,
      cardUnlockError,
    },
  };
}
