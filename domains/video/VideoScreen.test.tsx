import { act, screen } from '@testing-library/react-native';
import { useVideoPlayer, type VideoPlayer } from 'expo-video';
import type { SelectedVideo } from '@/state/customer/types';
import { render } from '@/testing/render';
import { VideoScreen } from './VideoScreen';

jest.mock('expo-video', () => {
  const actual = jest.requireActual('expo-video');
  return { ...actual, useVideoPlayer: jest.fn(actual.useVideoPlayer) };
});

const video: SelectedVideo = {
  source: 'https://films.example/guide.mp4',
  testId: 'guide',
  videoName: 'guide',
};

async function open(cta?: SelectedVideo['cta']) {
  const view = await render(<VideoScreen />, { state: { customer: { selectedVideo: { ...video, cta } } } });
  const player: VideoPlayer = jest.mocked(useVideoPlayer).mock.results.at(-1)?.value;
  const become = (status: 'readyToPlay' | 'error') =>
    act(async () => player.emit('statusChange', { status }));
  return { ...view, player, become };
}

test('a video plays until it is paused, left or over, and "Play" starts it again', async () => {
  const { user, player, become, leave } = await open();
  await become('readyToPlay');
  const stops = [
    () => user.press(screen.getByRole('button', { name: 'Pause' })),
    leave,
    () => act(async () => player.emit('playToEnd')),
  ];
  for (const stop of stops) {
    expect(player.playing).toBe(true);
    await stop();
    expect(player.playing).toBe(false);
    await user.press(screen.getByRole('button', { name: 'Play' }));
  }
  expect(player.playing).toBe(true);
});

test('a video that fails to load can be closed, and offers no call to action', async () => {
  const { user, become, navigation } = await open({ text: "Let's go", onClick: jest.fn() });
  await become('error');
  expect(screen.getByRole('alert')).toHaveTextContent('Oops, something went wrong');
  expect(screen.queryByText("Let's go")).toBeNull();
  await user.press(screen.getByRole('button', { name: 'Close' }));
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
});

test('the call to action shows only once the video has loaded', async () => {
  const onClick = jest.fn();
  const { user, become } = await open({ text: "Let's go", onClick });
  expect(screen.queryByText("Let's go")).toBeNull();
  await become('readyToPlay');
  await user.press(screen.getByRole('button', { name: "Let's go" }));
  expect(onClick).toHaveBeenCalledTimes(1);
});
