import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { useRetailerUnlock } from '@/domains/enable-card/unlock/useRetailerUnlock';
import { UnlockTasks, useRetailerUnlockTasks } from '@/domains/enable-card/unlock/useRetailerUnlockTasks';
import { RouteNames } from '@/shared/navigation/routeNames';
import { isRCASignRequiredSelector } from '@/state/spend/agreements/isRCASignRequiredSelector';

/** Enables the card. If there is something to do or to sign first, it leads the customer there. */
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
      // `pop: false` opens a new page, even if another purchase has left its agreement open.
      navigate(RouteNames.RCA_AGREEMENT_TERMS, { runWhenDone }, { pop: false });
      // If this screen gets the focus before `runWhenDone` is called, the customer has come back without signing.
      const stop = addListener('focus', () => {
        stop();
        resolve(false);
      });
    });

  /** Returns whether the card has been enabled. */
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
