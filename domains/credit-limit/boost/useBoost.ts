import { useEffect, useEffectEvent } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { UserSettingType } from '@/shared/domain/account';
import { useRequestState } from '@/shared/store/useRequestState';
import { fetchAllUserSettings, updateUserSetting } from '@/state/settings/actions';
import { settingSelector } from '@/state/settings/selectors';

const settingName = UserSettingType.BOOST_ENABLED;
const boostSelector = settingSelector(settingName);

/** The customer's settings are asked for again where the sign-in brought no word of boost. */
export function useBoost() {
  const dispatch = useDispatch();
  const setting = useSelector(boostSelector);
  const { success, error } = useRequestState(fetchAllUserSettings.loadingKey);
  // Whoever has never chosen has it.
  const isEnabled = setting ? setting.value === 'true' : true;

  const fetch = () => dispatch(fetchAllUserSettings.start());
  const complete = useEffectEvent(() => {
    if (!setting) fetch();
  });
  useEffect(() => complete(), []);

  return {
    isEnabled,
    isKnown: setting !== null || success,
    hasFailed: setting === null && error,
    fetch,
    toggle: () => dispatch(updateUserSetting.start({ settingName, value: String(!isEnabled) })),
  };
}
