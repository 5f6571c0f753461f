import createSagaMiddleware from '@redux-saga/core';
import {
  combineReducers,
  configureStore,
  type Middleware,
  Tuple,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { sliceReducers } from '@/app/sliceReducers';
import type { RootState } from '@/state/rootState';
import { answerWith, type GivenAnswers } from './backEndAnswers';

type GivenState = { [Slice in keyof RootState]?: Partial<RootState[Slice]> };
type ActionType = { type: string };

interface Given {
  /** Fields that differ from the initial values of their slices. */
  state?: GivenState;
  answers?: GivenAnswers;
}

const rootReducer = combineReducers(sliceReducers);

export function stateWith(given: GivenState = {}): RootState {
  const initial = rootReducer(undefined, { type: 'test' }) as RootState;
  const slices = Object.entries(given).map(([slice, fields]) => [
    slice,
    { ...initial[slice as keyof RootState], ...fields },
  ]);
  return { ...initial, ...Object.fromEntries(slices) };
}

/** Runs sagas in a real store. Gives what comes of them: the `actions` in their order, the `requests` and the state. */
export function startSagas(sagas: (() => Generator)[], { state, answers = {} }: Given = {}) {
  const actions: UnknownAction[] = [];
  const waiting: { type: string; resolve: (action: UnknownAction) => void }[] = [];
  const sagaMiddleware = createSagaMiddleware();
  const recorder: Middleware = () => (next) => (action) => {
    const result = next(action);
    const seen = action as UnknownAction;
    actions.push(seen);
    for (const wait of waiting.splice(0)) {
      if (wait.type === seen.type) wait.resolve(seen);
      else waiting.push(wait);
    }
    return result;
  };
  const store = configureStore({
    reducer: rootReducer,
    preloadedState: stateWith(state),
    middleware: () => new Tuple(sagaMiddleware, recorder),
    devTools: false,
  });

  const requests = answerWith(answers);
  const tasks = sagas.map((saga) => sagaMiddleware.run(saga));

  /** Waits for an action of this type. If there has been one already, that is given at once. */
  function until({ type }: ActionType): Promise<UnknownAction> {
    const seen = actions.find((action) => action.type === type);
    if (seen) return Promise.resolve(seen);
    return new Promise((resolve) => waiting.push({ type, resolve }));
  }

  return {
    store,
    actions,
    requests,
    getState: () => store.getState() as RootState,
    dispatch: (action: UnknownAction) => store.dispatch(action),
    until,
    /** Dispatches an action and waits for its success. Successes of earlier actions don't count. */
    carryOut(action: UnknownAction, { success }: { success: ActionType }): Promise<UnknownAction> {
      actions.length = 0;
      store.dispatch(action);
      return until(success);
    },
    stop: () => {
      for (const task of tasks) task.cancel();
    },
  };
}
