import { createSelector, type UnknownAction } from '@reduxjs/toolkit';

export type RequestStatus = 'REQUEST' | 'SUCCESS' | 'ERROR';

export interface RequestEntry {
  status: RequestStatus;
  additionalData?: Record<string, unknown>;
}

/** By loading key: whether the operation is in flight. */
export type LoadingMap = Record<string, boolean>;

/** By loading key: how the operation last stood. */
export type RequestMap = Record<string, RequestEntry>;

export interface RequestSlice {
  request: RequestMap;
}

const API_ACTION = /^(.*)_API_(REQUEST|SUCCESS|ERROR)/;

function matchApiAction(action: UnknownAction) {
  const match = API_ACTION.exec(action.type);
  return match && { key: match[1] as string, status: match[2] as RequestStatus };
}

export function loadingReducer(state: LoadingMap = {}, action: UnknownAction): LoadingMap {
  const match = matchApiAction(action);
  return match ? { ...state, [match.key]: match.status === 'REQUEST' } : state;
}

export function requestReducer(state: RequestMap = {}, action: UnknownAction): RequestMap {
  const match = matchApiAction(action);
  if (!match) return state;
  const payload = action.payload as { additionalData?: Record<string, unknown> } | undefined;
  return { ...state, [match.key]: { status: match.status, additionalData: payload?.additionalData } };
}

export function getRequestSelector(loadingKey: string) {
  return createSelector(
    [(state: RequestSlice) => state.request],
    (request): RequestEntry | undefined => request[loadingKey],
  );
}

export function createLoadingSelector(loadingKeys: readonly string[]) {
  return (state: { loading: LoadingMap }) => loadingKeys.some((key) => state.loading[key] === true);
}
