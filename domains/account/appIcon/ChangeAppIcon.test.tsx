import { screen } from '@testing-library/react-native';
import { clearJournal, fail, told } from '@/platform/journal';
import { keyValueStore } from '@/platform/keyValueStore';
import { initMixpanel } from '@/services/analytics';
import { render } from '@/testing/render';
import { ChangeAppIcon } from './ChangeAppIcon';

const PRIDE = 'Pride Varbo Icon';
const STANDARD = 'Standard Varbo Icon';

const icon = (name: string) => screen.getByRole('radio', { name });

test('the icon in use is marked, and another one can be chosen', async () => {
  await initMixpanel(undefined, 'token');
  const { user } = await render(<ChangeAppIcon />);
  expect(icon(STANDARD)).toBeChecked();
  await user.press(icon(STANDARD));
  expect(told('appIcon', 'changeIcon')).toEqual([]);

  await user.press(icon(PRIDE));
  expect(icon(PRIDE)).toBeChecked();
  expect(icon(STANDARD)).not.toBeChecked();
  expect(told('analytics', 'track')).toContainEqual([
    'change_app_icon_button_pressed',
    { icon: 'AppIconPride' },
  ]);

  fail('appIcon', 'changeIcon', new Error('no'), 1);
  await user.press(icon(STANDARD));
  expect(icon(PRIDE)).toBeChecked();
  await user.press(icon(STANDARD));
  expect(icon(STANDARD)).toBeChecked();
  expect(told('appIcon', 'changeIcon')).toEqual([['AppIconPride'], [null], [null]]);
});

test('the phone remembers the chosen icon; if it cannot say which icon is in use, none is marked', async () => {
  await keyValueStore.setItem('varbo.appIcon', 'AppIconPride');
  const { unmount } = await render(<ChangeAppIcon />);
  expect(icon(PRIDE)).toBeChecked();
  await unmount();

  clearJournal();
  fail('appIcon', 'getIcon');
  await render(<ChangeAppIcon />);
  expect(icon(PRIDE)).not.toBeChecked();
  expect(icon(STANDARD)).not.toBeChecked();
});
