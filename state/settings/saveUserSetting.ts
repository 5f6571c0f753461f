import type { Store } from '@reduxjs/toolkit';
import { outcomeOf } from '@/shared/store/outcomeOf';
import type { RootState } from '@/state/rootState';
import { updateUserSetting } from './actions';
import { settingSelector } from './settingSelector';
import type { UserSettingUpdate } from './types';

/** Saves a setting of the customer, and gives whether the back end has it now. */
export async function saveUserSetting(store: Store<RootState>, update: UserSettingUpdate): Promise<boolean> {
  store.dispatch(updateUserSetting.start(update));
  const isSaved = await outcomeOf(store, updateUserSetting);
  return isSaved && settingSelector(update.settingName)(store.getState())?.value === update.value;
}
