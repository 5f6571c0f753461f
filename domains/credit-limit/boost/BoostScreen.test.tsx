import { screen } from '@testing-library/react-native';
import { watchSettingsSagas } from '@/sagas/settings/settingsSagas';
import type { UserSetting } from '@/state/settings/types';
import type { GivenAnswers } from '@/testing/backEndAnswers';
import { render } from '@/testing/render';
import { BoostScreen } from './BoostScreen';

const READ = 'GET /customer-api/v3/setting';
const WRITE = 'POST /customer-api/v3/setting';

const setting = (value: string): UserSetting => ({
  settingName: 'BOOST_ENABLED',
  value,
  requiresPrompt: false,
});

const open = (held: UserSetting | undefined, answers: GivenAnswers) =>
  render(<BoostScreen />, {
    sagas: [watchSettingsSagas],
    state: { settings: { userSettings: { BOOST_ENABLED: held } } },
    answers,
  });

test('the whole row is one switch, which follows what has been saved', async () => {
  const { user, requests } = await open(setting('true'), { [WRITE]: { data: setting('false') } });
  const boost = screen.getByRole('switch', { name: 'Enabled' });
  expect(boost).toBeChecked();
  await user.press(boost);
  expect(requests.at(-1)).toMatchObject({ body: setting('false') });
  expect(boost).not.toBeChecked();
});

test('a missing setting is fetched, and can be fetched again if that fails', async () => {
  const answer = jest.fn().mockReturnValueOnce({ status: 500 }).mockReturnValue({ data: [] });
  const { user } = await open(undefined, { [READ]: answer });
  await user.press(await screen.findByRole('button', { name: 'Try again' }));
  // Boost is on for customers who have never chosen.
  expect(await screen.findByRole('switch')).toBeChecked();
});
