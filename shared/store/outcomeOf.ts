import type { Store } from '@reduxjs/toolkit';
import type { ApiAction } from './apiAction';
import type { RequestMap } from './requestState';

/** Waits until the running operation has ended, even if the screen closes, and gives whether it succeeded. */
export function outcomeOf(
  store: Pick<Store<{ request: RequestMap }>, 'getState' | 'subscribe'>,
  { loadingKey }: Pick<ApiAction, 'loadingKey'>,
) {
  return new Promise<boolean>((resolve) => {
    const look = () => {
      const status = store.getState().request[loadingKey]?.status;
      if (status === 'REQUEST') return;
      stop();
      resolve(status === 'SUCCESS');
    };
    const stop = store.subscribe(look);
    look();
  });
}
