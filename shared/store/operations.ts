import type { Action } from '@reduxjs/toolkit';
import { put, race, take, takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';
import type { ApiAction } from './apiAction';
import { safely } from './safely';

// biome-ignore lint/suspicious/noExplicitAny: an action creator takes whatever its payload is made of.
type Creator = { type: string } & ((...given: any[]) => { type: string; payload: unknown });

/** A back-end operation, or a single action. */
type Startable = Creator | { start: Creator };

/** What an operation is started with, or what an action carries. */
export type PayloadOf<Source extends Startable> = Source extends { start: infer Start extends Creator }
  ? ReturnType<Start>['payload']
  : Source extends Creator
    ? ReturnType<Source>['payload']
    : never;

/** The arguments of a worker. What is started with nothing can be run with nothing. */
export type Given<Source extends Startable> =
  undefined extends PayloadOf<Source> ? [payload?: PayloadOf<Source>] : [payload: PayloadOf<Source>];

type Worker<Source extends Startable> = (...payload: Given<Source>) => Generator;

const startOf = (source: Startable) => ('start' in source ? source.start : source).type;

/** The worker gets the payload alone, so that other sagas can run it too. Its failure ends that run only. */
function onAction<Source extends Startable>(worker: Worker<Source>) {
  const run = (action: Action & { payload?: unknown }) => worker(...([action.payload] as Given<Source>));
  return safely(Object.defineProperty(run, 'name', { value: worker.name }));
}

/** Starts a worker each time. A newer start ends the one that still runs. */
export function* latest<Source extends Startable>(source: Source, worker: Worker<Source>) {
  yield* takeLatest(startOf(source), onAction(worker));
}

/** Starts a worker each time, beside those that still run. */
export function* every<Source extends Startable>(source: Source, worker: Worker<Source>) {
  yield* takeEvery(startOf(source), onAction(worker));
}

/** What starts while the worker still runs is dropped: for what must never happen twice. */
export function* leading<Source extends Startable>(source: Source, worker: Worker<Source>) {
  yield* takeLeading(startOf(source), onAction(worker));
}

type Ending = Pick<ApiAction<never, never>, 'error'> & { success: Creator };

/** Waits for an operation to end: with what its success brought, or with its error. */
export function* endOf<Operation extends Ending>({ success, error }: Operation) {
  const end = yield* race({ done: take(success), failed: take(error) });
  const result = end.done?.payload as ReturnType<Operation['success']>['payload'] | undefined;
  return { isDone: end.done !== undefined, result, error: end.failed?.payload };
}

/** Starts an operation and waits for its end. */
export function* carryOut<Operation extends Ending & { start: Creator }>(
  operation: Operation,
  ...payload: Parameters<Operation['start']>
) {
  yield* put(operation.start(...payload));
  return yield* endOf(operation);
}
