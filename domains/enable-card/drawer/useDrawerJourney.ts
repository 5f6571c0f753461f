import { useNavigation } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { startTimer } from '@/platform/performanceProfiler';
import { mixpanelTrack } from '@/services/analytics';
import { afterFrame } from '@/shared/device/afterFrame';
import type { ECJParams } from '@/shared/domain/ecjParams';
import type { PurchaseUnlockChannel } from '@/shared/domain/purchase';
import { RouteNames } from '@/shared/navigation/routeNames';
import { storefrontCurrentStoreSelector } from '@/state/customer/selectors';
import { useRCA } from '@/state/spend/agreements/useRCA';
import { clearPurchaseUnlockProduct } from '@/state/spend/products/actions';
import { unlockActiveSelector } from '@/state/spend/unlock/selectors';
import { useBackgroundState } from '@/ui/hooks/useBackgroundState';
import { ECJContext } from '../ECJContext';
import { ECJStep } from '../ECJStep';
import { useECJLoadStatus } from '../useECJLoadStatus';
import { useInitECJ } from '../useInitECJ';
import { useNavigateToEnableCardScreen } from '../useNavigateToEnableCardScreen';

const RENDER_TIMEOUT = 45_000;
/** After more milliseconds than this in the background, the drawer starts anew: the terms may have changed. */
const TERMS_HOLD = 10 * 60_000;

/** Where the customer stands in the drawer, and where Continue leads. */
export function useDrawerJourney(params: ECJParams, close: () => void) {
  const { isVarboAnywhere = false, retailerLogo, voucher, fromRCA = false } = params;
  const dispatch = useDispatch();
  const { navigate, goBack } = useNavigation();
  const storefront = useSelector(storefrontCurrentStoreSelector);
  const reopen = useContext(ECJContext)?.setECJParams;
  const { navigateToEnableCard } = useNavigateToEnableCardScreen(retailerLogo, voucher);

  const [step, setStep] = useState<ECJStep>(fromRCA ? ECJStep.HOW_TO_PAY : ECJStep.WHERE_TO_PAY);
  const [unlockChannel, setUnlockChannel] = useState<PurchaseUnlockChannel | null>(null);
  const [wantsRewards, setWantsRewards] = useState(params.rewardsEnabled ?? false);
  const [hasBegun, setBegun] = useState(false);
  // If the card is enabled already, from another device or after a lost answer, nothing is left to choose.
  const unlockActive = useSelector(unlockActiveSelector) && hasBegun;
  const ecjAnywhereStep = unlockActive ? ECJStep.HOW_TO_PAY : step;
  const { isRCASignRequired } = useRCA();
  const { initECJ } = useInitECJ({ ...params, isNewECJ: true });
  const { loading, error } = useECJLoadStatus({ isVarboAnywhere, unlockActive, isNewECJ: true });

  const begin = useEffectEvent(() => {
    if (!fromRCA) dispatch(clearPurchaseUnlockProduct());
    startTimer({ source: 'ECJBottomDrawer', renderTimeoutMillis: RENDER_TIMEOUT });
    mixpanelTrack('ecj_bottom_drawer_opened');
    // Also needed when the drawer opens again after the agreement: if the dashboard was in front for a moment, it
    // has fetched a spend record that isn't about this shop.
    initECJ({ saveCurrentRetailer: true });
    setBegun(true);
  });
  // After the first frame: these actions also redraw the app behind the drawer, which would delay the drawer.
  useEffect(() => afterFrame(() => begin()), []);

  // When the customer last left the app with the drawer open. Until then Infinity, so that the terms count as new: even
  // a drawer that opens in the background fetches them only when the customer returns.
  const leftAt = useRef(Number.POSITIVE_INFINITY);
  useBackgroundState(
    () => {
      const isOutdated = Date.now() - leftAt.current > TERMS_HOLD;
      // If the card is enabled, the purchase may have been made meanwhile: the drawer opens anew to find out.
      if (unlockActive || error || isOutdated) {
        reopen?.({ ...params, fromRCA: false, rewardsEnabled: false });
      }
    },
    () => {
      leftAt.current = Date.now();
    },
  );

  const signAgreement = (rewardsEnabled: boolean) => {
    const runWhenDone = () => {
      goBack();
      reopen?.({ ...params, storefront, fromRCA: true, rewardsEnabled });
    };
    // `pop: false` opens a new agreement screen: one that another purchase has left open belongs to that purchase.
    navigate(RouteNames.RCA_AGREEMENT_TERMS, { runWhenDone }, { pop: false });
  };

  const onContinuePress = (rewardsEnabled: boolean) => {
    if (isVarboAnywhere && ecjAnywhereStep === ECJStep.WHERE_TO_PAY) {
      setStep(ECJStep.HOW_TO_PAY);
      return;
    }
    close();
    if (isRCASignRequired) signAgreement(rewardsEnabled);
    else navigateToEnableCard({ rewardsEnabled });
  };

  return {
    ecjAnywhereStep,
    unlockChannel,
    setUnlockChannel,
    wantsRewards,
    setWantsRewards,
    // Until the first request has begun, the store still holds what belongs to the last purchase.
    loading: loading || !hasBegun,
    error,
    /** Opens the drawer anew, which fetches all that it needs again. */
    onRetry: () => reopen?.(params),
    onContinuePress,
  };
}
