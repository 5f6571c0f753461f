import { screen } from '@testing-library/react-native';
import { clearJournal, told } from '@/platform/journal';
import { initMixpanel } from '@/services/analytics';
import { render } from '@/testing/render';
import { FeedbackListItem } from './FeedbackListItem';

test('an option in a list calls its handler before the choice is reported', async () => {
  await initMixpanel(undefined, 'token');
  clearJournal();
  const onPress = jest.fn().mockImplementationOnce(() => expect(told('analytics', 'track')).toEqual([]));
  const title = { id: 'kit.test.online', defaultMessage: 'Online' };
  const { user } = await render(
    <>
      <FeedbackListItem title={title} testID="online" onPress={onPress} active />
      <FeedbackListItem title="In-store" onPress={onPress} tracking={false} />
    </>,
  );
  await user.press(screen.getByRole('button', { name: 'Online', selected: true }));
  await user.press(screen.getByRole('button', { name: 'In-store', selected: false }));
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(told('analytics', 'track')).toEqual([
    ['button_pressed', { id: 'online', label: 'Online', button_text: 'Online' }],
  ]);
});
