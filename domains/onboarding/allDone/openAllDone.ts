import { closeTask } from '@/shared/navigation/closeTask';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';

/** After the sign-up, the list of tasks is closed first, so that going back leads to the account's home. */
export function openAllDone() {
  closeTask();
  navigate(...destinations.allDone);
}
