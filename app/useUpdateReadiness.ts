import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { UpdateStatus, useUpdateStatus } from '@/platform/updates';
import { flagClient } from '@/services/flags/flagClient';
import { Config } from '@/shared/config/buildConfig';
import { codePushReady } from '@/state/app/actions';

/** Lets the splash screen go: in test builds once the update check has ended, in all others at once. */
export function useUpdateReadiness() {
  const dispatch = useDispatch();
  const status = useUpdateStatus();

  useEffect(() => {
    const hasEnded = status === UpdateStatus.UP_TO_DATE || status === UpdateStatus.UNKNOWN_ERROR;
    if (!Config.IS_TEST_BUILD || hasEnded) dispatch(codePushReady());
    // The app is about to restart with the update, and the flag client closes before that.
    else if (status === UpdateStatus.UPDATE_INSTALLED) flagClient.close();
  }, [dispatch, status]);
}
