import { closeTask } from '@/shared/navigation/closeTask';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';

/** In the app the list of tasks is closed first: the way back leads to the account's home, not to a finished list. */
export function openAllDone() {
  closeTask();
  navigate(...destinations.allDone);
}
