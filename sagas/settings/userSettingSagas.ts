import { put } from 'typed-redux-saga';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { fillPath } from '@/api/fillPath';
import {
  fetchAllUserSettings,
  fetchUserSetting,
  updateMultipleUserSettings,
  updateUserSetting,
} from '@/state/settings/actions';
import type { UserSetting } from '@/state/settings/types';
import { attempt } from '../attempt';
import { bodyOf } from '../bodyOf';

const { USER_SETTINGS } = API_URI.SETTINGS;

export const handleFetchAllUserSettings = attempt(fetchAllUserSettings, function* () {
  yield* put(fetchAllUserSettings.success(yield* bodyOf(client.get<UserSetting[]>(USER_SETTINGS))));
});

export const handleFetchUserSetting = attempt(fetchUserSetting, function* (settingName) {
  const name = settingName.toLowerCase().replaceAll('_', '-');
  const path = fillPath(`${USER_SETTINGS}/{name}`, { name });
  yield* put(updateUserSetting.success(yield* bodyOf(client.get<UserSetting>(path))));
  yield* put(fetchUserSetting.success());
});

/** One after the other. One that fails says so itself and keeps none of the others from being saved. */
export const handleUpdateMultipleUserSettings = attempt(updateMultipleUserSettings, function* (payload) {
  const { settingNames, ...update } = payload;
  for (const settingName of settingNames) yield* handleUpdateUserSetting({ settingName, ...update });
  yield* put(updateMultipleUserSettings.success());
});

export const handleUpdateUserSetting = attempt(
  updateUserSetting,
  function* ({ settingName, value, requiresPrompt = false }) {
    const body = { settingName, value, requiresPrompt };
    yield* put(updateUserSetting.success(yield* bodyOf(client.post<UserSetting>(USER_SETTINGS, body))));
  },
);
