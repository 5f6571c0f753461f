import { useRoute } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { AddDebitCardModal } from '@/domains/card/wallet/AddDebitCardModal';
import { customerHasLinkedCardSelector, customerSpendIdvRequiredSelector } from '@/state/customer/selectors';
import { OUTSTANDING_TASK } from '@/state/customer/types';
import { useOutstandingTasks } from '@/state/customer/useOutstandingTasks';
import { useModal } from '@/ui/overlays/ModalProvider';
import { IdvRequiredModal } from './IdvRequiredModal';

/** What the customer may have to do before the card can be enabled. */
export const UnlockTasks = {
  None: 'None',
  EmailOrMany: 'EmailOrMany',
  NoActiveCard: 'NoActiveCard',
  IdvRequired: 'IdvRequired',
} as const;
export type UnlockTasks = (typeof UnlockTasks)[keyof typeof UnlockTasks];

export function useRetailerUnlockTasks({ isVarboAnywhere }: { isVarboAnywhere: boolean }) {
  const { name: currentRoute } = useRoute();
  const { showModal, hideModal } = useModal();
  const { tasks, presentTasks } = useOutstandingTasks();
  const hasLinkedCard = useSelector(customerHasLinkedCardSelector);
  const isIdvRequired = useSelector(customerSpendIdvRequiredSelector);

  const checkUnlockTasks = (): UnlockTasks => {
    if (tasks.length > 1 || tasks[0] === OUTSTANDING_TASK.EmailVerificationRequired) {
      return UnlockTasks.EmailOrMany;
    }
    if (hasLinkedCard === false) return UnlockTasks.NoActiveCard;
    return isIdvRequired ? UnlockTasks.IdvRequired : UnlockTasks.None;
  };

  const showUnlockTask = (task: UnlockTasks, isProvisionButtonPressed?: boolean) => {
    if (task === UnlockTasks.EmailOrMany) presentTasks();
    if (task === UnlockTasks.NoActiveCard) {
      showModal(
        <AddDebitCardModal
          currentRoute={currentRoute}
          isProvisionButtonPressed={isProvisionButtonPressed}
          isVarboAnywhere={isVarboAnywhere}
          onClose={hideModal}
        />,
        { key: 'add-debit-card' },
      );
    }
    if (task === UnlockTasks.IdvRequired) {
      showModal(<IdvRequiredModal onClose={hideModal} />, { key: 'idv-required' });
    }
  };

  return { checkUnlockTasks, showUnlockTask };
}
