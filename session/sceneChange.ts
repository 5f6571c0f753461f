import { delay } from 'typed-redux-saga';

/**
 * Each scene has a navigation of its own, which is mounted with the next render. What is opened before that goes
 * away with the old scene.
 */
export function* sceneChange() {
  yield* delay(0);
}
