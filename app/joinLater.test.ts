import createSagaMiddleware from '@redux-saga/core';
import { configureStore, createAction, Tuple } from '@reduxjs/toolkit';
import { call, put, spawn, takeEvery } from 'typed-redux-saga';
import { joinLater } from './joinLater';

const ask = createAction<string>('ask');
const pass = createAction<string>('pass');
const answer = createAction<string>('answer');

test('a saga that joins later hears and answers every action, as if it had been there from the start', async () => {
  const heard: string[] = [];
  const answered: string[] = [];
  function* late() {
    yield* takeEvery('*', ({ type, payload }: ReturnType<typeof ask>) => {
      heard.push(`${type} ${payload}`);
    });
    yield* takeEvery(ask, function* ({ payload }) {
      yield* put(answer(payload));
    });
  }

  const sagaMiddleware = createSagaMiddleware();
  const store = configureStore({ reducer: () => null, middleware: () => new Tuple(sagaMiddleware) });
  let load = () => {};
  const loaded = new Promise<void>((resolve) => {
    load = resolve;
  });
  sagaMiddleware.run(function* () {
    yield* takeEvery(ask, function* ({ payload }) {
      yield* put(pass(payload));
    });
    yield* takeEvery(answer, ({ payload }) => {
      answered.push(payload);
    });
    yield* spawn(joinLater, store, function* () {
      yield* call(() => loaded);
      return late;
    });
  });

  store.dispatch(ask('early'));
  store.dispatch(ask('soon'));
  load();
  await new Promise(process.nextTick);
  store.dispatch(ask('late'));
  expect(answered).toEqual(['early', 'soon', 'late']);
  expect(heard).toEqual([
    'ask early',
    'pass early',
    'ask soon',
    'pass soon',
    'answer early',
    'answer soon',
    'ask late',
    'pass late',
    'answer late',
  ]);
});
