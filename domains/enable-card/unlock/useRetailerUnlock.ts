import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { copyCardNumber } from '@/domains/card/reveal/copyCardNumber';
import { DeviceWalletSDK } from '@/platform/deviceWallet';
import { settings } from '@/shared/config/settings';
import { openLink } from '@/shared/device/openLink';
import { PurchaseUnlockChannel } from '@/shared/domain/purchase';
import { outcomeOf } from '@/shared/store/outcomeOf';
import { createLoadingSelector } from '@/shared/store/requestState';
import { useLoading } from '@/shared/store/useRequestState';
import { isAppAwaySelector } from '@/state/app/selectors';
import { customerIdSelector } from '@/state/customer/selectors';
import type { RootState } from '@/state/rootState';
import { settingsCardPushActiveWalletSelector } from '@/state/settings/selectors';
import type { AgreementSignature } from '@/state/spend/agreements/types';
import { clearPurchaseUnlockProduct } from '@/state/spend/products/actions';
import { currentRetailerSelector } from '@/state/spend/retailer/selectors';
import {
  postUnlockRetailer,
  postUnlockVarboAnywhere,
  setCopyPurchaseVarboCardDetails,
} from '@/state/spend/unlock/actions';
import {
  currentPurchaseUnlockChannelSelector,
  isChannelInStoreSelector,
  retailerUnlockRetailPurchaseSelector,
  unlockActiveSelector,
} from '@/state/spend/unlock/selectors';
import { isChoiceOutdated } from './isChoiceOutdated';
import { makeAnywhereUnlock, makeRetailerUnlock } from './unlockRequests';
import { useCustomerSignatures } from './useCustomerSignatures';
import { useRetailerUnlockError } from './useRetailerUnlockError';
import { UnlockTasks, useRetailerUnlockTasks } from './useRetailerUnlockTasks';

interface UnlockOptions {
  isVarboAnywhere?: boolean;
  /** In the new flow the calling screen tells the customer of a failure. In the older one, this hook does. */
  isNewECJ?: boolean;
  /** The code of the chosen voucher is on the clipboard. The card number must not replace it there. */
  hasVoucher?: boolean;
  /**
   * Called with the outcome. If the customer has to choose anew how to pay, `refusal` is the back end's reason, or empty.
   * The customer may have left the screen by then.
   */
  onEnd?: (isUnlocked: boolean, refusal?: string) => void;
}

const isUnlockingSelector = createLoadingSelector([
  postUnlockRetailer.loadingKey,
  postUnlockVarboAnywhere.loadingKey,
]);

/** Enables the card for a purchase, and takes the customer to where it is made. */
export function useRetailerUnlock({
  isVarboAnywhere = false,
  isNewECJ = false,
  hasVoucher = false,
  onEnd,
}: UnlockOptions) {
  const store = useStore<RootState>();
  const { dispatch, getState } = store;
  const navigation = useNavigation();
  const { signatures, isAwaited, ask } = useCustomerSignatures();
  const { checkUnlockTasks, showUnlockTask } = useRetailerUnlockTasks({ isVarboAnywhere });
  const { showUnlockError } = useRetailerUnlockError({ isNewECJ });
  const { loadingKey } = isVarboAnywhere ? postUnlockVarboAnywhere : postUnlockRetailer;
  const unlockIsLoading = useLoading(loadingKey) || isAwaited;

  const redirect = () => {
    if (isChannelInStoreSelector(getState())) {
      const hasWallet = Boolean(settingsCardPushActiveWalletSelector(getState()));
      if (hasWallet) DeviceWalletSDK.provisioningService.openWalletApp();
    } else if (!isVarboAnywhere) {
      openLink(
        retailerUnlockRetailPurchaseSelector(getState())?.redirectUrl || settings.app.DEFAULT_SHOP_URL,
      );
    } else if (isNewECJ) {
      openLink(settings.app.DEFAULT_SHOP_URL);
    }
  };

  const askForUnlock = (signatures: AgreementSignature[]) => {
    const choice = { purchaseUnlockChannel: currentPurchaseUnlockChannelSelector(getState()), signatures };
    const retailerId = currentRetailerSelector(getState())?.id;
    if (isVarboAnywhere || !retailerId) {
      dispatch(postUnlockVarboAnywhere.start({ ...makeAnywhereUnlock(getState(), choice), isNewECJ }));
      return postUnlockVarboAnywhere;
    }
    dispatch(postUnlockRetailer.start({ ...makeRetailerUnlock(getState(), retailerId, choice), isNewECJ }));
    return postUnlockRetailer;
  };

  /** The older flow promises to copy the card number for the shop's checkout. The controls wait until that is done. */
  const copyNumber = async (isWanted: () => boolean) => {
    const isOnline = currentPurchaseUnlockChannelSelector(getState()) === PurchaseUnlockChannel.ONLINE;
    if (isNewECJ || isVarboAnywhere || hasVoucher || !isOnline) return;
    dispatch(setCopyPurchaseVarboCardDetails(true));
    await copyCardNumber(store, isWanted);
    dispatch(setCopyPurchaseVarboCardDetails(false));
  };

  /** Returns whether the card has been enabled. */
  const unlock = async () => {
    if (isUnlockingSelector(getState())) return false;
    const task = checkUnlockTasks();
    if (task !== UnlockTasks.None) {
      showUnlockTask(task);
      return false;
    }
    if (!signatures) {
      ask();
      return false;
    }

    const customerId = customerIdSelector(getState());
    const purchase = currentRetailerSelector(getState());
    const isCurrent = () => currentRetailerSelector(getState()) === purchase;
    const operation = askForUnlock(signatures);
    const isUnlocked = await outcomeOf(store, operation);
    const isSignedOut = customerIdSelector(getState()) !== customerId;
    if (isSignedOut) return false;

    const { reason = '' } = getState().request[operation.loadingKey]?.additionalData ?? {};
    const mustChoose = !isUnlocked && isCurrent() && isChoiceOutdated(getState(), signatures);
    const refusal = mustChoose ? String(reason) : undefined;
    onEnd?.(isUnlocked, refusal);
    if (!isUnlocked) {
      showUnlockError(refusal);
      // Without a chosen way to pay, the purchase's page leads back to the choice. It may lie under this screen.
      if (mustChoose && !isNewECJ) dispatch(clearPurchaseUnlockProduct());
      return false;
    }
    const isStillHere = () => navigation.isFocused() && !isAppAwaySelector(getState()) && isCurrent();
    // If the answer was lost, the screen shows the enabled card by now, and the customer opens the shop themselves.
    const isShown = unlockActiveSelector(getState());
    await copyNumber(isStillHere);
    if (isStillHere() && !isShown) redirect();
    return true;
  };

  return { unlock, redirect, unlockIsLoading };
}
