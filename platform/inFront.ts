import { AppState } from 'react-native';

/** Waits until the app is in front. A notification may have started it while the phone was locked. */
export const inFront = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState !== 'background') {
      resolve();
      return;
    }
    const listening = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      listening.remove();
      resolve();
    });
  });
