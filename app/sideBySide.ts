import { all, spawn } from 'typed-redux-saga';

/** None of the watchers ends with another. */
export const sideBySide = (watchers: (() => Generator)[]) =>
  function* () {
    yield* all(watchers.map((watcher) => spawn(watcher)));
  };
