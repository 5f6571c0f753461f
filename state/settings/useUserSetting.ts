import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { UserSettingType } from '@/shared/domain/account';
import { useRequestSelector } from '@/shared/store/useRequestState';
import { fetchAllUserSettings } from './actions';
import { settingSelector } from './selectors';
import type { UserSetting } from './types';

/**
 * A setting that the back end keeps: null where it holds none, undefined while that isn't known. Settings that could
 * not be fetched at sign-in are asked for again by each screen that opens.
 */
export function useUserSetting(settingName: UserSettingType): UserSetting | null | undefined {
  const dispatch = useDispatch();
  const setting = useSelector(settingSelector(settingName));
  const status = useRequestSelector(fetchAllUserSettings.loadingKey)?.status;
  const isAskedFor = useRef(false);

  useEffect(() => {
    if (status === 'SUCCESS' || status === 'REQUEST' || isAskedFor.current) return;
    isAskedFor.current = true;
    dispatch(fetchAllUserSettings.start());
  }, [status, dispatch]);

  return setting ?? (status === 'SUCCESS' ? null : undefined);
}
