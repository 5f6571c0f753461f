import { useIntl } from 'react-intl';
import { useSelector, useStore } from 'react-redux';
import { DeviceWalletSDK } from '@/platform/deviceWallet';
import type { WalletService } from '@/platform/deviceWalletTypes';
import { ddWarn } from '@/services/logging';
import { showAlert } from '@/shared/device/showAlert';
import { currentScreen, navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { fetchVirtualCard } from '@/state/customer/actions';
import { customerHasLinkedCardSelector, customerIdSelector } from '@/state/customer/selectors';
import { useOutstandingTasks } from '@/state/customer/useOutstandingTasks';
import { globalLoaderRequest, globalLoaderSelector } from '@/state/globalLoader';
import type { RootState } from '@/state/rootState';
import { setCardPushStatus } from '@/state/settings/actions';
import { settingsCardPushStatusSelector } from '@/state/settings/selectors';
import { useModal } from '@/ui/overlays/ModalProvider';
import { AddDebitCardModal } from './AddDebitCardModal';
import { addToWalletMessages as messages } from './messages';
import { usePushProv } from './usePushProv';
import { trackWalletPush, trackWalletTap, type WalletPushTracking } from './walletPushEvents';

export interface WalletPushProps extends WalletPushTracking {
  /** Called once the card is in the wallet, just before the success screen opens. */
  onFlowCompleted?: () => void;
  /** The customer comes from a purchase that isn't tied to a certain shop, and will be led back to it. */
  isVarboAnywhere?: boolean;
}

/** Gives a function that puts the Varbo card into a wallet, or asks for what has to be done before. */
export function useWalletPush({
  onFlowCompleted,
  isVarboAnywhere,
  tracking,
  trackingContext,
}: WalletPushProps) {
  const { dispatch, getState } = useStore<RootState>();
  const { formatMessage } = useIntl();
  const { showModal, hideModal } = useModal();
  const { tasks, presentTasks } = useOutstandingTasks();
  const { getPushableCard, getPushableCardInfo } = usePushProv();
  const hasDebitCard = useSelector(customerHasLinkedCardSelector);
  const place = { tracking, trackingContext };

  const askForDebitCard = () =>
    showModal(
      <AddDebitCardModal
        isProvisionButtonPressed
        isVarboAnywhere={isVarboAnywhere}
        currentRoute={currentScreen()?.name}
        onClose={hideModal}
      />,
      { key: 'add-debit-card' },
    );

  const pushCard = async () => {
    try {
      return await DeviceWalletSDK.provisioningService.pushCard(await getPushableCard());
    } catch (error) {
      ddWarn('The card could not be put into the wallet', { error });
      return false;
    }
  };

  const showSuccess = (wallet: WalletService) => {
    const status = settingsCardPushStatusSelector(getState());
    if (status) dispatch(setCardPushStatus({ ...status, canPushCard: false, isCardPushed: true }));
    trackWalletPush('successful', wallet, place);
    onFlowCompleted?.();
    navigate(RouteNames.PUSH_PROVISIONING_SUCCESS, {
      walletService: wallet,
      sub_feature: tracking?.params.sub_feature,
      variant: wallet,
    });
  };

  const showFailure = (wallet: WalletService) => {
    trackWalletPush('failed', wallet, place);
    // The company may have replaced the card since its record was stored. The next try then takes the new one.
    dispatch(fetchVirtualCard.start());
    showAlert(formatMessage(messages.title), formatMessage(messages.message), formatMessage(messages.ok));
  };

  /** Mustn't depend on the button being on the screen: the button disappears once the card is in the wallet. */
  const push = async (wallet: WalletService) => {
    const customerId = customerIdSelector(getState());
    trackWalletPush('started', wallet, place);
    dispatch(globalLoaderRequest(true));
    const isPushed = await pushCard();
    const isSignedOut = customerIdSelector(getState()) !== customerId;
    if (isSignedOut) return;

    if (isPushed) {
      showSuccess(wallet);
      await getPushableCardInfo().catch(() => {});
    } else {
      showFailure(wallet);
    }
    dispatch(globalLoaderRequest(false));
  };

  return (wallet: WalletService) => {
    const isUnderWay = globalLoaderSelector(getState());
    if (isUnderWay) return;
    trackWalletTap(wallet, place);
    if (hasDebitCard === false) askForDebitCard();
    else if (tasks.length > 0) presentTasks();
    else push(wallet);
  };
}
