import { useSelector } from 'react-redux';
import type { UserSettingType } from '@/shared/domain/account';
import { useFetchMissing } from '@/shared/store/useFetchMissing';
import { fetchAllUserSettings } from './actions';
import { settingSelector } from './settingSelector';

/** Gives the same as `settingSelector`, and fetches the settings while this one isn't known. */
export function useUserSetting(settingName: UserSettingType) {
  const setting = useSelector(settingSelector(settingName));
  useFetchMissing(fetchAllUserSettings, setting === undefined);
  return setting;
}
