import { closeTask } from '@/shared/navigation/closeTask';
import { destinations } from '@/shared/navigation/destinations';
import { navigate } from '@/shared/navigation/navigation';

/** In the app it lies over the account's home: the list of tasks would only open it again. */
export function openAllDone() {
  closeTask();
  navigate(...destinations.allDone);
}
