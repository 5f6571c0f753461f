import { screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { clearJournal, fail, told } from '@/platform/journal';
import { deliverPush, pushNotifications } from '@/platform/pushNotifications';
import { render } from '@/testing/render';
import { useOneSignalInitialization } from './useOneSignalInitialization';

const getDeviceState = jest.spyOn(pushNotifications, 'getDeviceState');
beforeEach(clearJournal);

function Hook() {
  const { loaded } = useOneSignalInitialization();
  return <Text>{loaded ? 'loaded' : 'loading'}</Text>;
}

const PROMPTS = ['prompt_ios', 'prompt_android'];

test.each([
  [false, { added: PROMPTS, removed: [] }],
  [true, { added: [], removed: PROMPTS }],
  [undefined, { added: [], removed: PROMPTS }],
])(
  'if `isSubscribed` is %s, the triggers that ask for a subscription change like this: %j',
  async (isSubscribed, triggers) => {
    getDeviceState.mockResolvedValueOnce({ isSubscribed });
    await render(<Hook />);
    const namesOf = (operation: string) => told('pushNotifications', operation).map(([name]) => name);
    expect({ added: namesOf('addTrigger'), removed: namesOf('removeTriggerForKey') }).toEqual(triggers);
  },
);

test('a notification that comes while the app is in front is shown', async () => {
  await render(<Hook />);
  deliverPush({ notificationId: '1' });
  expect(told('pushNotifications', 'shown')).toEqual([[{ notificationId: '1' }]]);
});

test('the app starts even if the state of the device cannot be read', async () => {
  fail('pushNotifications', 'getDeviceState');
  await render(<Hook />);
  expect(screen.getByText('loaded')).toBeVisible();
  expect(told('pushNotifications', 'addTrigger')).toEqual([]);
});
