import type { AxiosResponse } from 'axios';
import { ensureOk } from '@/api/answers';
import { runSagaApi } from '@/api/runSagaApi';

/** Waits for a back-end call and gives the body of its answer. An answer without success is a failure. */
export function* bodyOf<T>(call: Promise<AxiosResponse<T>>) {
  return ensureOk(yield* runSagaApi(call)).data;
}

/** The same for an answer that is a list. An empty one may come as null, or without a body. */
export function* listOf<T>(call: Promise<AxiosResponse<T[]>>) {
  return (yield* bodyOf(call)) || [];
}
