import { delay } from 'typed-redux-saga';

/**
 * Waits, after a change of the active router, until the new router's navigation is mounted. A screen that is opened
 * earlier disappears together with the old router.
 */
export function* sceneChange() {
  yield* delay(0);
}
