import { put, select } from 'typed-redux-saga';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { fillPath } from '@/api/fillPath';
import { isUndecided } from '@/api/isUndecided';
import type { UserSettingType } from '@/shared/domain/account';
import { carryOut } from '@/shared/store/operations';
import type { RootState } from '@/state/rootState';
import {
  fetchAllUserSettings,
  fetchUserSetting,
  forgetUserSetting,
  updateMultipleUserSettings,
  updateUserSetting,
} from '@/state/settings/actions';
import type { UserSetting, UserSettingUpdate } from '@/state/settings/types';
import { attempt, silently } from '../attempt';
import { bodyOf, listOf } from '../bodyOf';

const { USER_SETTINGS } = API_URI.SETTINGS;

export const handleFetchAllUserSettings = attempt(
  fetchAllUserSettings,
  function* () {
    yield* put(fetchAllUserSettings.success(yield* listOf(client.get<UserSetting[]>(USER_SETTINGS))));
  },
  silently,
);

export const handleFetchUserSetting = attempt(fetchUserSetting, function* (settingName) {
  yield* put(updateUserSetting.success(yield* read(settingName)));
  yield* put(fetchUserSetting.success());
});

function* read(settingName: UserSettingType) {
  const name = settingName.toLowerCase().replaceAll('_', '-');
  return yield* bodyOf(client.get<UserSetting>(fillPath(`${USER_SETTINGS}/{name}`, { name })));
}

/** Saves one setting after the other. If one fails, its own error action says so, and the others are still saved. */
export const handleUpdateMultipleUserSettings = attempt(updateMultipleUserSettings, function* (payload) {
  const { settingNames, ...update } = payload;
  for (const settingName of settingNames) yield* handleUpdateUserSetting({ settingName, ...update });

  const saved = yield* select(({ settings }: RootState) => settings.userSettings);
  const hasFailed = settingNames.some((settingName) => saved[settingName]?.value !== update.value);
  // After a failure only the back end knows which values the settings have.
  if (hasFailed) yield* carryOut(fetchAllUserSettings);
  yield* put(updateMultipleUserSettings.success());
});

export const handleUpdateUserSetting = attempt(
  updateUserSetting,
  function* ({ settingName, value, requiresPrompt = false }) {
    yield* put(updateUserSetting.success(yield* save({ settingName, value, requiresPrompt })));
  },
);

function* save(setting: UserSettingUpdate) {
  try {
    return yield* bodyOf(client.post<UserSetting>(USER_SETTINGS, setting));
  } catch (error) {
    // The setting may have been saved even if no answer came.
    const saved = isUndecided(error) ? yield* readOrForget(setting.settingName) : undefined;
    if (saved?.value !== setting.value) throw error;
    return saved;
  }
}

function* readOrForget(settingName: UserSettingType) {
  try {
    return yield* read(settingName);
  } catch {
    yield* put(forgetUserSetting(settingName));
  }
}
