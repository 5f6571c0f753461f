import { useEffect, useEffectEvent, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { useAutoBillingSetting } from '@/domains/enable-card/unlock/useAutoBillingSetting';
import { PurchaseUnlockMethod } from '@/shared/domain/purchase';
import { useRouteParams } from '@/shared/navigation/routeParams';
import type { RootState } from '@/state/rootState';
import { retailerPurchaseUnlockMethodSelector } from '@/state/spend/unlock/selectors';
import { useAutoBillingChoice } from './useAutoBillingChoice';
import { useECJSubScreens } from './useECJSubScreens';

interface Journey {
  isVarboAnywhere: boolean;
  /** The card is enabled: nothing is left to be chosen. */
  unlockActive: boolean;
}

/** The step of the purchase that the customer has reached, and the ways to the next and the previous step. */
export function useSteps({ isVarboAnywhere, unlockActive }: Journey) {
  const { getState } = useStore<RootState>();
  const { initialScreen } = useRouteParams<'RetailerAnywhere'>();
  const { SUB_SCREENS, INITIAL_SCREEN } = useECJSubScreens({ isVarboAnywhere });
  const { HOW_TO_PAY, AUTO_BILLING, ENABLE_CARD } = SUB_SCREENS;
  const [chosenStep, setStep] = useState(INITIAL_SCREEN);
  const step = unlockActive ? ENABLE_CARD : chosenStep;

  const { activeTab, setActiveTab, isSaving, save } = useAutoBillingChoice();
  const { isSetForAll, setting, isMissing, isAwaited, ask } = useAutoBillingSetting();
  const isSetAlready = Boolean(setting?.modifiedDate);
  const method = useSelector(retailerPurchaseUnlockMethodSelector);
  const skipsAutoBilling = method === PurchaseUnlockMethod.NOW || (isSetForAll && isSetAlready);

  // Brings the customer to the given step, but only if a way to pay is chosen: they must not skip that choice.
  const returnTo = useEffectEvent((given: number) => {
    if (retailerPurchaseUnlockMethodSelector(getState()) !== PurchaseUnlockMethod.NONE) setStep(given);
  });
  useEffect(() => {
    if (initialScreen) returnTo(initialScreen);
  }, [initialScreen]);

  const saveAndGoOn = async () => {
    const isSaved = await save();
    // The customer may have turned back meanwhile.
    if (isSaved) setStep((now) => (now === AUTO_BILLING ? ENABLE_CARD : now));
  };
  const goOn = () => {
    if (step === AUTO_BILLING && isSetForAll) saveAndGoOn();
    else if (step === HOW_TO_PAY && isMissing) ask();
    else setStep(step === HOW_TO_PAY && skipsAutoBilling ? ENABLE_CARD : step + 1);
  };
  const turnBack = () => setStep(step === ENABLE_CARD && skipsAutoBilling ? HOW_TO_PAY : step - 1);

  return {
    SUB_SCREENS,
    step,
    goOn,
    /** Missing where turning back leads out of the page. */
    turnBack: unlockActive || step === INITIAL_SCREEN ? undefined : turnBack,
    /** The setting that decides on the next step is being fetched. */
    isWaiting: step === HOW_TO_PAY && isAwaited,
    isSetForAll,
    activeTab,
    setActiveTab,
    isSaving,
  };
}
