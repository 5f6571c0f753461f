import { call } from 'typed-redux-saga';

/**
 * For watchers: an error that escapes the worker ends that run only and is reported to the console. The watcher
 * goes on taking its actions.
 */
export function safely<A>(worker: (action: A) => Generator) {
  return function* (action: A) {
    try {
      yield* call(worker, action);
    } catch (error) {
      console.error(`${worker.name} failed`, error);
    }
  };
}
