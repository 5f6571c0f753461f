import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { settings } from '@/app/config/settings';
import { BooleanFlag } from '@/app/services/flags/flagKeys';
import { DeviceWalletSDK } from '@/platform/deviceWallet';
import { openLink } from '@/shared/device/openLink';
import { PurchaseUnlockChannel } from '@/shared/domain/purchase';
import { outcomeOf } from '@/shared/store/outcomeOf';
import { createLoadingSelector } from '@/shared/store/requestState';
import { useLoading } from '@/shared/store/useRequestState';
import { isAppAwaySelector } from '@/state/app/selectors';
import { customerIdSelector } from '@/state/customer/selectors';
import { useLDFlag } from '@/state/flags/useLDFlag';
import type { RootState } from '@/state/rootState';
import { settingsCardPushActiveWalletSelector } from '@/state/settings/selectors';
import { currentRetailerSelector } from '@/state/spend/retailer/selectors';
import {
  postUnlockRetailer,
  postUnlockVarboAnywhere,
  setCopyPurchaseVarboCardDetails,
} from '@/state/spend/unlock/actions';
import {
  currentPurchaseUnlockChannelSelector,
  inStoreSelector,
  retailerUnlockRetailPurchaseSelector,
  unlockActiveSelector,
} from '@/state/spend/unlock/selectors';
import { makeAnywhereUnlock, makeRetailerUnlock } from './unlockRequests';
import { useCustomerSignatures } from './useCustomerSignatures';
import { useRetailerUnlockError } from './useRetailerUnlockError';
import { UnlockTasks, useRetailerUnlockTasks } from './useRetailerUnlockTasks';

interface UnlockOptions {
  isVarboAnywhere?: boolean;
  /** Called with the outcome. The customer may have left the screen by then. */
  onEnd?: (isUnlocked: boolean) => void;
}

const isUnlockingSelector = createLoadingSelector([
  postUnlockRetailer.loadingKey,
  postUnlockVarboAnywhere.loadingKey,
]);

/** Enables the card for a purchase, and takes the customer to where it is made. */
export function useRetailerUnlock({ isVarboAnywhere = false, onEnd }: UnlockOptions) {
  const store = useStore<RootState>();
  const { dispatch, getState } = store;
  const navigation = useNavigation();
  const isJourneyNew = useLDFlag(BooleanFlag.NEW_ECJ_FLOW_ENABLED);
  const { signatures } = useCustomerSignatures();
  const { checkUnlockTasks, showUnlockTask } = useRetailerUnlockTasks();
  const { showUnlockError } = useRetailerUnlockError();
  const { loadingKey } = isVarboAnywhere ? postUnlockVarboAnywhere : postUnlockRetailer;
  const unlockIsLoading = useLoading(loadingKey);

  const findChannel = () => {
    if (isJourneyNew) return currentPurchaseUnlockChannelSelector(getState());
    return inStoreSelector(getState()) ? PurchaseUnlockChannel.INSTORE : PurchaseUnlockChannel.ONLINE;
  };

  const redirect = () => {
    if (findChannel() === PurchaseUnlockChannel.INSTORE) {
      const hasWallet = Boolean(settingsCardPushActiveWalletSelector(getState()));
      if (hasWallet) DeviceWalletSDK.provisioningService.openWalletApp();
    } else if (!isVarboAnywhere) {
      openLink(
        retailerUnlockRetailPurchaseSelector(getState())?.redirectUrl || settings.app.DEFAULT_SHOP_URL,
      );
    } else if (isJourneyNew) {
      openLink(settings.app.DEFAULT_SHOP_URL);
    }
  };

  const askForUnlock = () => {
    const choice = { purchaseUnlockChannel: findChannel(), signatures };
    const retailerId = currentRetailerSelector(getState())?.id;
    if (isVarboAnywhere || !retailerId) {
      dispatch(postUnlockVarboAnywhere.start(makeAnywhereUnlock(getState(), choice)));
      return outcomeOf(store, postUnlockVarboAnywhere);
    }
    if (!isJourneyNew) dispatch(setCopyPurchaseVarboCardDetails(true));
    dispatch(postUnlockRetailer.start(makeRetailerUnlock(getState(), retailerId, choice)));
    return outcomeOf(store, postUnlockRetailer);
  };

  const unlock = async () => {
    if (isUnlockingSelector(getState())) return;
    const task = checkUnlockTasks();
    if (task !== UnlockTasks.None) return showUnlockTask(task);

    const customerId = customerIdSelector(getState());
    const isUnlocked = await askForUnlock();
    const isSignedOut = customerIdSelector(getState()) !== customerId;
    if (isSignedOut) return;

    onEnd?.(isUnlocked);
    if (!isUnlocked) return showUnlockError();
    // After a lost answer the spend tells of the unlock, and the enabled card is on the screen already.
    const isThere = navigation.isFocused() && !isAppAwaySelector(getState());
    if (isThere && !unlockActiveSelector(getState())) redirect();
  };

  return { unlock, redirect, unlockIsLoading };
}
