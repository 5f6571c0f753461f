import { delay } from 'typed-redux-saga';

/**
 * Waits for the next render after a change of the active router. It mounts the new router's navigation: a screen that
 * is opened earlier disappears with the old one.
 */
export function* sceneChange() {
  yield* delay(0);
}
