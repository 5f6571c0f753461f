import { useState } from 'react';
import { useStore } from 'react-redux';
import { UserSettingType } from '@/shared/domain/account';
import { outcomeOf } from '@/shared/store/outcomeOf';
import { useLoading } from '@/shared/store/useRequestState';
import type { RootState } from '@/state/rootState';
import { updateUserSetting } from '@/state/settings/actions';
import { settingSelector } from '@/state/settings/settingSelector';
import type { ActiveTab } from './ActiveTab';

const settingName = UserSettingType.AUTO_BILLING_ENABLED;

/** What the customer chooses for all new purchases. The back end keeps it. */
export function useAutoBillingChoice() {
  const store = useStore<RootState>();
  const [activeTab, setActiveTab] = useState<ActiveTab>({ enable: true, disable: false });
  const isSaving = useLoading(updateUserSetting.loadingKey);

  /** Gives whether the choice is the customer's setting now: the purchase is signed for by that. */
  const save = async () => {
    const value = String(activeTab.enable);
    store.dispatch(updateUserSetting.start({ settingName, value, requiresPrompt: false }));
    const isSaved = await outcomeOf(store, updateUserSetting);
    return isSaved && settingSelector(settingName)(store.getState())?.value === value;
  };
  return { activeTab, setActiveTab, isSaving, save };
}
