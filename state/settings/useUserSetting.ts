import { useSelector } from 'react-redux';
import type { UserSettingType } from '@/shared/domain/account';
import { useFetchMissing } from '@/shared/store/useFetchMissing';
import { fetchAllUserSettings } from './actions';
import { settingSelector } from './settingSelector';

/** As `settingSelector` has it. Asks for it while it isn't known. */
export function useUserSetting(settingName: UserSettingType) {
  const setting = useSelector(settingSelector(settingName));
  useFetchMissing(fetchAllUserSettings, setting === undefined);
  return setting;
}
