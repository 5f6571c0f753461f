import type { AxiosResponse } from 'axios';
import { ensureOk } from '@/api/answers';
import { runSagaApi } from '@/api/runSagaApi';

/** Waits for a back-end call and gives the body of its answer. Throws unless the call succeeded. */
export function* bodyOf<T>(call: Promise<AxiosResponse<T>>) {
  return ensureOk(yield* runSagaApi(call)).data;
}

/** Like `bodyOf`, for a list. The back end may send an empty list as null, or as an answer without a body. */
export function* listOf<T>(call: Promise<AxiosResponse<T[]>>) {
  return (yield* bodyOf(call)) || [];
}
