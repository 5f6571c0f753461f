import { multicastChannel, runSaga, type Saga } from '@redux-saga/core';
import { createAction, type Store, type UnknownAction } from '@reduxjs/toolkit';
import { put, type SagaGenerator, takeEvery } from 'typed-redux-saga';

export type RunningStore = Pick<Store, 'dispatch' | 'getState'>;

const joined = createAction('@APP/SAGAS_JOINED');

/**
 * Runs a saga that is loaded later as if it had been there from the start: first it hears every action that has been
 * dispatched so far, in order. `joinLater` itself must run in the saga middleware of `store`.
 */
export function* joinLater(store: RunningStore, load: () => SagaGenerator<Saga>) {
  const { dispatch, getState } = store;
  const channel = multicastChannel<UnknownAction>();
  let missed: UnknownAction[] | undefined = [];

  yield* takeEvery('*', (action: UnknownAction) => {
    if (!missed) {
      channel.put(action);
    } else if (joined.match(action)) {
      // The saga's own actions are held back until this loop has ended, so it hears all the missed ones first.
      missed.forEach((each) => void channel.put(each));
      missed = undefined;
    } else {
      missed.push(action);
    }
  });
  runSaga({ channel, dispatch, getState }, yield* load());
  yield* put(joined());
}
