import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { useRetailerUnlock } from '@/domains/enable-card/unlock/useRetailerUnlock';
import { UnlockTasks, useRetailerUnlockTasks } from '@/domains/enable-card/unlock/useRetailerUnlockTasks';
import { RouteNames } from '@/shared/navigation/routeNames';
import { isRCASignRequiredSelector } from '@/state/spend/agreements/isRCASignRequiredSelector';

/** Enables the card, once nothing is left to be done or signed before. */
export function useUnlockPress({ isVarboAnywhere = false, hasVoucher = false }) {
  const { navigate, goBack, addListener } = useNavigation();
  const { checkUnlockTasks, showUnlockTask } = useRetailerUnlockTasks({ isVarboAnywhere });
  const isRCASignRequired = useSelector(isRCASignRequiredSelector);
  const { unlock, unlockIsLoading } = useRetailerUnlock({ isVarboAnywhere, hasVoucher });

  const signAgreement = () =>
    new Promise<boolean>((resolve) => {
      const runWhenDone = (isSigned: boolean) => {
        resolve(isSigned);
        goBack();
      };
      // Always a new page: an agreement that another purchase has left open stays where it is.
      navigate(RouteNames.RCA_AGREEMENT_TERMS, { runWhenDone }, { pop: false });
      // The customer is back here without a signature, whichever way they took.
      const stop = addListener('focus', () => {
        stop();
        resolve(false);
      });
    });

  /** Gives whether the card is enabled now. */
  const onUnlockPress = async () => {
    const task = checkUnlockTasks();
    if (task !== UnlockTasks.None) {
      showUnlockTask(task);
      return false;
    }
    const isSigned = !isRCASignRequired || (await signAgreement());
    return isSigned && unlock();
  };
  return { onUnlockPress, unlockIsLoading };
}
