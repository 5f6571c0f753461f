import { useIsFocused } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { useDispatch, useSelector } from 'react-redux';
import { toApiError } from '@/api/answers';
import { copySecret } from '@/shared/device/copyText';
import { currentScreen } from '@/shared/navigation/navigation';
import { useLoading } from '@/shared/store/useRequestState';
import { fetchVirtualCard } from '@/state/customer/actions';
import { customerHasLinkedCardSelector, customerVirtualCardSelector } from '@/state/customer/selectors';
import { useOutstandingTasks } from '@/state/customer/useOutstandingTasks';
import { setShowVarboCard } from '@/state/settings/actions';
import { settingsShowVarboCardSelector } from '@/state/settings/selectors';
import { useWhen } from '@/ui/hooks/useWhen';
import { useModal } from '@/ui/overlays/ModalProvider';
import { messages } from '../messages';
import { useCardReveal } from '../reveal/useCardReveal';
import { AddDebitCardModal } from '../wallet/AddDebitCardModal';

/** The state of the Varbo card beside the debit card, and what a tap on the card does. */
export function useLinkedVarboCard() {
  const dispatch = useDispatch();
  const { formatMessage } = useIntl();
  const { showModal, hideModal } = useModal();
  const isFocused = useIsFocused();
  const virtualCard = useSelector(customerVirtualCardSelector);
  const hasDebitCard = useSelector(customerHasLinkedCardSelector);
  const isLarge = useSelector(settingsShowVarboCardSelector);
  const isComing = useLoading(fetchVirtualCard.loadingKey);
  const { tasks, presentTasks } = useOutstandingTasks();
  const {
    fullCard,
    isFetching = false,
    reveal,
    drop,
  } = useCardReveal({
    source: 'regenerateCard',
    describeFailure: (error) => toApiError(error).message,
  });

  useWhen(isFocused, () => dispatch(fetchVirtualCard.start(true)));
  useWhen(fullCard !== undefined, () => dispatch(setShowVarboCard(true)));

  const shownCard = isLarge ? fullCard : undefined;

  const askForDebitCard = () =>
    showModal(<AddDebitCardModal currentRoute={currentScreen()?.name} onClose={hideModal} />, {
      key: 'add-debit-card',
    });

  return {
    virtualCard,
    isLarge,
    isCardLoading: isComing || isFetching,
    shownCard,
    regenerateCard() {
      if (hasDebitCard === false) askForDebitCard();
      else if (tasks.length > 0) presentTasks();
      else reveal();
    },
    async copy() {
      if (!shownCard) return;
      const isCopied = await copySecret(shownCard.PAN, formatMessage(messages.detailsCopied));
      if (!isCopied) return;
      drop();
      dispatch(setShowVarboCard(false));
    },
  };
}
