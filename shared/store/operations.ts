import { buffers, type Task } from '@redux-saga/core';
import type { Action } from '@reduxjs/toolkit';
import {
  actionChannel,
  call,
  cancel,
  fork,
  join,
  put,
  race,
  take,
  takeEvery,
  takeLatest,
} from 'typed-redux-saga';
import type { ApiAction } from './apiAction';
import { safely } from './safely';

// biome-ignore lint/suspicious/noExplicitAny: an action creator takes whatever its payload is made of.
type Creator = { type: string } & ((...given: any[]) => { type: string; payload: unknown });

type Ending = Pick<ApiAction<never, never>, 'error'> & { success: Creator };
export type Operation = Ending & { start: Creator };

/** A back-end operation, or a single action. */
type Startable = Creator | Operation;

/** What an operation is started with, or what an action carries. */
export type PayloadOf<Source extends Startable> = Source extends { start: infer Start extends Creator }
  ? ReturnType<Start>['payload']
  : Source extends Creator
    ? ReturnType<Source>['payload']
    : never;

/** The arguments of a worker. The payload may be left out where the operation can be started without one. */
export type Given<Source extends Startable> =
  undefined extends PayloadOf<Source> ? [payload?: PayloadOf<Source>] : [payload: PayloadOf<Source>];

type Worker<Source extends Startable> = (...payload: Given<Source>) => Generator;

const startOf = (source: Startable) => ('start' in source ? source.start : source).type;

/** The worker gets the payload alone, so that other sagas can run it too. Its failure ends that run only. */
function onAction<Source extends Startable>(worker: Worker<Source>) {
  const run = (action: Action & { payload?: unknown }) => worker(...([action.payload] as Given<Source>));
  return safely(Object.defineProperty(run, 'name', { value: worker.name }));
}

/** Starts the worker on each action. A newer action ends the worker that still runs. */
export function* latest<Source extends Startable>(source: Source, worker: Worker<Source>) {
  yield* takeLatest(startOf(source), onAction(worker));
}

/** Starts the worker on each action. A newer action ends the worker with the same key, and leaves all others alone. */
export function* latestOfEach<Source extends Startable>(
  source: Source,
  keyOf: (payload: PayloadOf<Source>) => string,
  worker: Worker<Source>,
) {
  yield* fork(function* () {
    const running = new Map<string, Task>();
    while (true) {
      const action = yield* take<{ type: string; payload: PayloadOf<Source> }>(startOf(source));
      const key = keyOf(action.payload);
      const former = running.get(key);
      if (former) yield* cancel(former);
      running.set(key, yield* fork(onAction(worker), action));
    }
  });
}

/** Starts the worker on each action, beside those that still run. */
export function* every<Source extends Startable>(source: Source, worker: Worker<Source>) {
  yield* takeEvery(startOf(source), onAction(worker));
}

/**
 * For what must never happen twice: while the operation is loading, further starts are ignored. Once it has succeeded
 * or failed, the next start is carried out, even if the first worker still has something to do.
 */
export function* leading<Source extends Startable>(source: Source, worker: Worker<Source>) {
  yield* fork(function* () {
    while (true) {
      const task = yield* fork(onAction(worker), yield* take(startOf(source)));
      if ('start' in source) yield* race([join(task), endOf(source)]);
      else yield* join(task);
    }
  });
}

/** Starts the worker on each action, but only once the one before has finished. */
export function* inTurn<Source extends Startable>(source: Source, worker: Worker<Source>) {
  yield* fork(function* () {
    const starts = yield* actionChannel(startOf(source), buffers.expanding<Action>());
    while (true) yield* call(onAction(worker), yield* take(starts));
  });
}

/** Waits until an operation has succeeded or failed, and gives its result or its error. */
export function* endOf<Ended extends Ending>({ success, error }: Ended) {
  const end = yield* race({ done: take(success), failed: take(error) });
  const result = end.done?.payload as ReturnType<Ended['success']>['payload'] | undefined;
  return { isDone: end.done !== undefined, result, error: end.failed?.payload };
}

/** Starts an operation and waits for its end. */
export function* carryOut<Carried extends Operation>(
  operation: Carried,
  ...payload: Parameters<Carried['start']>
) {
  yield* put(operation.start(...payload));
  return yield* endOf(operation);
}
