import { useDispatch } from 'react-redux';
import { UserSettingType } from '@/shared/domain/account';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchAllUserSettings, updateUserSetting } from '@/state/settings/actions';
import { useUserSetting } from '@/state/settings/useUserSetting';

const settingName = UserSettingType.BOOST_ENABLED;

export function useBoost() {
  const dispatch = useDispatch();
  const setting = useUserSetting(settingName);
  const { error } = useRequestState(fetchAllUserSettings.loadingKey);
  // Boost is on for customers who have never chosen.
  const isEnabled = setting ? setting.value === 'true' : true;

  return {
    isEnabled,
    isKnown: setting !== undefined,
    hasFailed: setting === undefined && error,
    fetch: () => dispatch(fetchAllUserSettings.start()),
    toggle: () => dispatch(updateUserSetting.start({ settingName, value: String(!isEnabled) })),
  };
}
