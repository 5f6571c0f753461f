import { useSelector } from 'react-redux';
import { select } from 'typed-redux-saga';
import { environmentOf } from '@/shared/config/environments';
import { appEnvSelector } from './selectors';

/** For views: follows the chosen environment. */
export function useEnv() {
  return environmentOf(useSelector(appEnvSelector));
}

/** For sagas: the environment as it stands now. */
export function* getEnv() {
  return environmentOf(yield* select(appEnvSelector));
}
