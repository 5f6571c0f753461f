import createSagaMiddleware, { type Saga, stdChannel } from '@redux-saga/core';
import type { UnknownAction } from '@reduxjs/toolkit';

const onError = (error: Error) => console.error('A saga failed', error);

export const sagaMiddleware = createSagaMiddleware({ onError });

const channel = stdChannel<UnknownAction>();
let waiting: UnknownAction[] | undefined = [];

/** For sagas that are loaded later. What is asked of them before then waits for them. */
export const laterSagaMiddleware = createSagaMiddleware({
  onError,
  channel: { ...channel, put: (action) => (waiting ? waiting.push(action) : channel.put(action)) },
});

export function runLaterSagas(saga: Saga) {
  laterSagaMiddleware.run(saga);
  const asked = waiting ?? [];
  waiting = undefined;
  for (const action of asked) channel.put(action);
}
