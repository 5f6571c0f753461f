import AsyncStorage from '@react-native-async-storage/async-storage';
import createSagaMiddleware from '@redux-saga/core';
import { combineReducers, configureStore, type Reducer, Tuple } from '@reduxjs/toolkit';
import { createTransform, persistReducer, persistStore } from 'redux-persist';
import { withoutNulls } from '@/api/withoutNulls';
import type { RootState } from '@/state/rootState';
import { sagas } from './rootSaga';
import { sliceReducers } from './sliceReducers';

interface KeptFields {
  whitelist?: string[];
  blacklist?: string[];
}

/** Takes the nulls out of what is read: earlier versions of the app stored answers as the back end had sent them. */
const transforms = [createTransform(null, withoutNulls)];

/** Stores a slice, or only some of its fields, on the device under `key`, so that it outlives a restart of the app. */
function kept<S>(key: string, reducer: Reducer<S>, fields: KeptFields = {}): Reducer<S> {
  // No time limit, however slow the device is: a start without the stored state would overwrite it.
  const config = { key, storage: AsyncStorage, timeout: 0, transforms, ...fields };
  return persistReducer(config, reducer) as unknown as Reducer<S>;
}

export const reducers = combineReducers({
  ...sliceReducers,
  app: kept('app', sliceReducers.app, { whitelist: ['country', 'locale', 'env'] }),
  auth: kept('auth', sliceReducers.auth, { whitelist: ['formattedCustomerId', 'isSignedUp'] }),
  customer: kept('customer', sliceReducers.customer, { whitelist: ['limitBuilder'] }),
  retailer: kept('retailer', sliceReducers.retailer, { blacklist: ['retailerTotal'] }),
  viewed: kept('viewed', sliceReducers.viewed),
  spendPersist: kept('spend', sliceReducers.spendPersist),
}) as unknown as Reducer<RootState>;

const sagaMiddleware = createSagaMiddleware({
  onError: (error) => console.error('A saga failed', error),
});

export const store = configureStore({
  reducer: reducers,
  middleware: () => new Tuple(sagaMiddleware),
  devTools: __DEV__,
});

export const persistor = persistStore(store);

sagaMiddleware.run(sagas, store);
