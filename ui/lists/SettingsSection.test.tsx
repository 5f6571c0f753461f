import { screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { defineMessages } from '@/i18n/defineMessages';
import { told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import * as navigation from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { render } from '@/testing/render';
import { StyledText } from '../text/StyledText';
import type { SettingsItem } from './SettingsItem';
import { SettingsSection } from './SettingsSection';

const navigate = jest.spyOn(navigation, 'navigate').mockImplementation();
const messages = defineMessages({ boost: { id: 'boost', defaultMessage: 'Boost' } });

const show = (rows: (SettingsItem<'boost'> | ReactElement)[]) =>
  render(
    <SettingsSection rows={rows} messages={messages} labelPlaceholder="Soon">
      <StyledText>Settings</StyledText>
    </SettingsSection>,
  );

test('a press on a settings row opens its page or calls its handler, and is reported', async () => {
  await initMixpanel(undefined, 'token');
  const logOut = jest.fn();
  const { user, getState } = await show([
    { labelMessageId: 'boost', label: 'Unused', route: RouteNames.BOOST, testID: 'a' },
    { label: 'Purchases', route: RouteNames.DEFAULT_PURCHASE_SETTINGS, testID: 'b' },
    { label: 'Log out', onPress: logOut, listComponent: 'Item', tracking: { eventName: 'bye' }, testID: 'c' },
    { labelMessageId: 'boost', listComponent: 'ProfileItem', testID: 'd' },
    <StyledText key="e">Drawn as it is</StyledText>,
  ]);
  await user.press(screen.getByText('Boost'));
  expect(navigate).toHaveBeenLastCalledWith('BoostScreen');
  expect(getState().spend.purchaseDefaultSettingOrigin).toBeNull();
  await user.press(screen.getByText('Purchases'));
  expect(navigate).toHaveBeenLastCalledWith('DefaultPurchaseSettings');
  expect(getState().spend.purchaseDefaultSettingOrigin).toBe('VarboCard');
  await user.press(screen.getByText('Log out'));
  expect(logOut).toHaveBeenCalledTimes(1);
  expect(told('analytics', 'track').at(-1)).toEqual(['bye', { id: 'c', buttonType: 'selectable-box' }]);
  expect(screen.getByText('Soon')).toBeVisible();
  expect(screen.getByText('Drawn as it is')).toBeVisible();
});

test('a settings section without rows is left out, with its heading', async () => {
  await show([]);
  expect(screen.queryByText('Settings')).toBeNull();
});
