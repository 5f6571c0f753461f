import { useIntl } from 'react-intl';
import { useStore } from 'react-redux';
import { toast } from '@/shared/device/toast';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { customerPlanSelector } from '@/state/customer/selectors';
import type { RootState } from '@/state/rootState';
import { clearUnlockStoreData } from '@/state/spend/unlock/actions';
import { retailerUnlockErrorSelector } from '@/state/spend/unlock/selectors';
import { HANDLED_UNLOCK_CARD_ERRORS } from '@/state/spend/unlockErrors';
import { Button } from '@/ui/controls/Button';
import { ModalBox } from '@/ui/overlays/ModalBox';
import { useModal } from '@/ui/overlays/ModalProvider';
import { unlockErrorMessages as messages } from './messages';

/** Returns a function that says why the last unlock was refused, or opens the screen that deals with the reason. */
export function useRetailerUnlockError({ isNewECJ }: { isNewECJ: boolean }) {
  const { formatMessage } = useIntl();
  const { dispatch, getState } = useStore<RootState>();
  const { showModal, hideModal } = useModal();

  const backToStorefront = () => {
    hideModal();
    navigate(...destinations.shop);
  };

  const tellOfFailure = (reason?: string) => {
    if (!isNewECJ) toast.error(reason || formatMessage(messages.genericErrorMessage));
  };

  const answers: Record<string, () => void> = {
    [HANDLED_UNLOCK_CARD_ERRORS.ACCOUNT_SETUP_ONGOING]: () =>
      showModal(
        <ModalBox
          description={messages.noAccountSetupMessage}
          onClose={hideModal}
          buttons={<Button title={messages.backToStorefront} onPress={backToStorefront} />}
          testID="customer-account-setup-ongoing-modal"
        />,
      ),
    [HANDLED_UNLOCK_CARD_ERRORS.NO_ACTIVE_CARD]: () =>
      showModal(
        <ModalBox
          title={messages.noCardTitle}
          description={messages.noCardMessage}
          onClose={hideModal}
          testID="no-active-card-modal"
        />,
      ),
    [HANDLED_UNLOCK_CARD_ERRORS.EMAIL_VERIFICATION]: () => navigate(...destinations.emailVerification),
    [HANDLED_UNLOCK_CARD_ERRORS.NOT_ELIGIBLE]: () => navigate(RouteNames.INELIGIBLE),
    [HANDLED_UNLOCK_CARD_ERRORS.IDV_REQUIRED]: () => {
      const plan = customerPlanSelector(getState());
      // The identity check may not have begun: it would be wrong to say that it is under way.
      if (!plan || plan.idvRequired) {
        tellOfFailure();
        return;
      }
      showModal(
        <ModalBox
          title={messages.verifyingIdTitle}
          description={messages.verifyingIdMessage}
          onClose={hideModal}
          testID="idv-in-progress-modal"
        />,
      );
    },
  };

  const showUnlockError = (reason?: string) => {
    const answer = answers[retailerUnlockErrorSelector(getState()) ?? ''];
    if (answer) {
      dispatch(clearUnlockStoreData());
      answer();
    } else {
      tellOfFailure(reason);
    }
  };

  return { showUnlockError };
}
