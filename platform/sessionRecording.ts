import type { HostInstance } from 'react-native';
import { guarded } from './guarded';
import { tell } from './journal';

const SDK = 'sessionRecording';

export const sessionRecording = guarded(SDK, {
  setupAndStartRecording(key: string) {
    tell(SDK, 'setupAndStartRecording', key);
  },
  setUserIdentifier(id: string) {
    tell(SDK, 'setUserIdentifier', id);
  },
  /** Starts a new session; with `resetUser` it belongs to a new anonymous person. */
  resetSession(resetUser: boolean) {
    tell(SDK, 'resetSession', resetUser);
  },
  /** Keeps this view out of the recordings. */
  hideView(_view: HostInstance) {
    tell(SDK, 'hideView');
  },
});
