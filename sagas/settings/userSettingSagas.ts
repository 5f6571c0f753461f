import { put } from 'typed-redux-saga';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { fillPath } from '@/api/fillPath';
import type { PayloadOf } from '@/shared/store/operations';
import {
  fetchAllUserSettings,
  fetchUserSetting,
  updateMultipleUserSettings,
  updateUserSetting,
} from '@/state/settings/actions';
import type { UserSetting, UserSettingUpdate } from '@/state/settings/types';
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

export function* handleUpdateUserSetting(payload: PayloadOf<typeof updateUserSetting>) {
  yield* saveSetting(payload);
}

/** One after the other. One that fails says so itself and keeps none of the others from being saved. */
export function* handleUpdateMultipleUserSettings({
  settingNames,
  ...update
}: PayloadOf<typeof updateMultipleUserSettings>) {
  for (const settingName of settingNames) yield* saveSetting({ settingName, ...update });
  yield* put(updateMultipleUserSettings.success());
}

const saveSetting = attempt(
  updateUserSetting,
  function* ({ settingName, value, requiresPrompt = false }: UserSettingUpdate) {
    const body = { settingName, value, requiresPrompt };
    yield* put(updateUserSetting.success(yield* bodyOf(client.post<UserSetting>(USER_SETTINGS, body))));
  },
);
