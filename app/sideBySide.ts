import { all, spawn } from 'typed-redux-saga';

/** Starts each watcher by itself: when one fails, the others go on. */
export const sideBySide = (watchers: (() => Generator)[]) =>
  function* () {
    yield* all(watchers.map((watcher) => spawn(watcher)));
  };
