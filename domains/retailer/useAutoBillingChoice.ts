import { useState } from 'react';
import { useStore } from 'react-redux';
import { UserSettingType } from '@/shared/domain/account';
import { useLoading } from '@/shared/store/useRequestState';
import type { RootState } from '@/state/rootState';
import { updateUserSetting } from '@/state/settings/actions';
import { saveUserSetting } from '@/state/settings/saveUserSetting';
import { useUserSetting } from '@/state/settings/useUserSetting';
import type { ActiveTab } from './ActiveTab';

const settingName = UserSettingType.AUTO_BILLING_ENABLED;

/** The customer's choice about auto billing for all new purchases, which the back end stores. */
export function useAutoBillingChoice() {
  const store = useStore<RootState>();
  const isOn = useUserSetting(settingName)?.value !== 'false';
  const [choice, setActiveTab] = useState<ActiveTab>();
  const activeTab = choice ?? { enable: isOn, disable: !isOn };
  const isSaving = useLoading(updateUserSetting.loadingKey);

  /** Returns whether the choice was saved. Without that the customer can't go on: the choice decides what they sign. */
  const save = () =>
    saveUserSetting(store, { settingName, value: String(activeTab.enable), requiresPrompt: false });
  return { activeTab, setActiveTab, isSaving, save };
}
