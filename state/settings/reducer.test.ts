import type { UnknownAction } from '@reduxjs/toolkit';
import { fetchAllUserSettings, toggleSecureAction, updateUserSetting } from './actions';
import { INITIAL_STATE, settingsReducer } from './reducer';
import type { UserSetting } from './types';

const stateAfter = (...actions: UnknownAction[]) => actions.reduce(settingsReducer, INITIAL_STATE);
const setting = (settingName: UserSetting['settingName'], value: string): UserSetting => ({
  settingName,
  value,
  requiresPrompt: false,
});

test('a full answer replaces all settings, an update only its own', () => {
  const boost = setting('BOOST_ENABLED', 'true');
  const billing = setting('AUTO_BILLING_ENABLED', 'false');
  const all = fetchAllUserSettings.success([setting('AUTO_BILLING_ENABLED', 'true'), boost, billing]);
  expect(stateAfter(all).userSettings).toEqual({ BOOST_ENABLED: boost, AUTO_BILLING_ENABLED: billing });

  const noBoost = setting('BOOST_ENABLED', 'false');
  const updated = stateAfter(all, updateUserSetting.success(noBoost));
  expect(updated.userSettings).toEqual({ BOOST_ENABLED: noBoost, AUTO_BILLING_ENABLED: billing });
  expect(settingsReducer(updated, fetchAllUserSettings.success([boost])).userSettings).toEqual({
    BOOST_ENABLED: boost,
  });
});

test('a secure action is switched on and off', () => {
  const toggle = toggleSecureAction.success('login');
  expect(stateAfter(toggle).biometrics.secureActions).toEqual(['login']);
  expect(
    stateAfter(toggle, toggleSecureAction.success('show_card'), toggle).biometrics.secureActions,
  ).toEqual(['show_card']);
});
