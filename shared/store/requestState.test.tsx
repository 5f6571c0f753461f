import { configureStore } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createApiAction } from './apiAction';
import { getRequestSelector, loadingReducer, requestReducer } from './requestState';
import { useLoading, useRequestState } from './useRequestState';

const fetchRetailers = createApiAction('@RETAILER/FETCH_RETAILERS');
const fetchCategories = createApiAction('@RETAILER/FETCH_CATEGORIES');
const failure = { message: 'No', statusCode: 400, additionalData: { errorCode: 'E1015' } };

function createStore() {
  return configureStore({ reducer: { loading: loadingReducer, request: requestReducer } });
}

test('the maps follow each operation from its start to its end', () => {
  const store = createStore();
  const entry = () => getRequestSelector(fetchRetailers.loadingKey)(store.getState());
  expect(entry()).toBeUndefined();

  store.dispatch(fetchRetailers.start());
  expect(store.getState().loading).toEqual({ '@RETAILER/FETCH_RETAILERS': true });
  expect(entry()).toEqual({ status: 'REQUEST' });

  store.dispatch(fetchRetailers.error(failure));
  expect(store.getState().loading).toEqual({ '@RETAILER/FETCH_RETAILERS': false });
  expect(entry()).toEqual({ status: 'ERROR', additionalData: { errorCode: 'E1015' } });

  store.dispatch(fetchRetailers.start());
  expect(entry()).toEqual({ status: 'REQUEST' });
  store.dispatch(fetchRetailers.error());
  expect(entry()).toEqual({ status: 'ERROR' });

  const before = store.getState();
  store.dispatch({ type: '@AUTH/LOG_OUT_REQUEST' });
  expect(store.getState()).toBe(before);
});

const useRetailers = () => useRequestState(fetchRetailers.loadingKey);

describe('a screen', () => {
  async function openScreen<Result>(useHook: () => Result, store = createStore()) {
    const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
    const { result } = await renderHook(useHook, { wrapper });
    const dispatch = (...actions: Parameters<typeof store.dispatch>[0][]) =>
      act(async () => {
        for (const action of actions) store.dispatch(action);
      });
    return { result, dispatch };
  }
  const idle = { loading: false, success: false, error: false, additionalData: undefined };

  test('is not told of an outcome from before it opened, but of the next', async () => {
    const store = createStore();
    store.dispatch(fetchRetailers.success());
    const { result, dispatch } = await openScreen(useRetailers, store);
    expect(result.current).toMatchObject(idle);
    await dispatch(fetchRetailers.start());
    expect(result.current).toMatchObject({ ...idle, loading: true });
    await dispatch(fetchRetailers.success());
    expect(result.current).toMatchObject({ ...idle, success: true });
  });

  test('picks up a call that is in flight when it opens', async () => {
    const store = createStore();
    store.dispatch(fetchRetailers.start());
    const { result, dispatch } = await openScreen(useRetailers, store);
    expect(result.current.loading).toBe(true);
    await dispatch(fetchRetailers.error(failure));
    expect(result.current).toMatchObject({ ...idle, error: true, additionalData: { errorCode: 'E1015' } });
  });

  test('is told of a call that fails before the screen could show it as loading', async () => {
    const { result, dispatch } = await openScreen(useRetailers);
    await dispatch(fetchRetailers.start(), fetchRetailers.error(failure));
    expect(result.current.error).toBe(true);
  });

  test('is not told of an outcome again after it has called `reset`', async () => {
    const { result, dispatch } = await openScreen(useRetailers);
    const { reset } = result.current;
    await dispatch(fetchRetailers.start(), fetchRetailers.error(failure));
    await act(async () => reset());
    expect(result.current).toMatchObject(idle);
    await dispatch(fetchRetailers.start());
    expect(result.current.loading).toBe(true);
    expect(result.current.reset).toBe(reset);
  });

  test('is loading while one of its operations is in flight', async () => {
    const { result, dispatch } = await openScreen(() =>
      useLoading(fetchRetailers.loadingKey, fetchCategories.loadingKey),
    );
    expect(result.current).toBe(false);
    await dispatch(fetchRetailers.start(), fetchRetailers.success(), fetchCategories.start());
    expect(result.current).toBe(true);
    await dispatch(fetchCategories.success());
    expect(result.current).toBe(false);
  });
});
