import type { UserSettingType } from '@/shared/domain/account';
import type { RootState } from '@/state/rootState';

/** A setting that the back end keeps: null where it holds none, undefined while that isn't known. */
export const settingSelector =
  (settingName: UserSettingType) =>
  ({ settings: { userSettings, areUserSettingsKnown } }: RootState) =>
    userSettings[settingName] ?? (areUserSettingsKnown ? null : undefined);
