import { act, fireEvent, screen } from '@testing-library/react-native';
import { setSplashScreenHidden } from '@/state/app/actions';
import { setActiveRouter } from '@/state/auth/actions';
import { ActiveRouter } from '@/state/auth/types';
import { render } from '@/testing/render';
import { AnimatedSplashScreen } from './AnimatedSplashScreen';

const mockHide = jest.fn();
jest.mock('expo-splash-screen', () => ({ hideAsync: () => mockHide() }));

beforeEach(() => {
  jest.useFakeTimers();
  mockHide.mockClear();
});
afterEach(() => jest.useRealTimers());

async function start(activeRouter: ActiveRouter) {
  const { dispatch } = await render(<AnimatedSplashScreen />);
  await act(async () => dispatch(setActiveRouter(activeRouter)));
  const splash = () => screen.queryByTestId('splash');
  return {
    splash,
    load: () => fireEvent(screen.getByTestId('splash-gradient'), 'load'),
    hide: (isHidden: boolean) => act(async () => dispatch(setSplashScreenHidden(isHidden))),
    wait: (time: number) => act(async () => jest.advanceTimersByTime(time)),
  };
}

test('the splash replaces the native one once it is drawn, fades out, and comes back when it is called', async () => {
  const { splash, load, hide, wait } = await start(ActiveRouter.APP);
  expect(mockHide).not.toHaveBeenCalled();
  await load();
  expect(mockHide).toHaveBeenCalledTimes(1);
  await hide(true);
  await wait(599);
  expect(splash()).toBeOnTheScreen();
  await wait(1);
  expect(splash()).toBeNull();
  await hide(false);
  expect(splash()).toBeOnTheScreen();
});

test('the splash stays if it is called back while it fades out', async () => {
  const { splash, load, hide, wait } = await start(ActiveRouter.APP);
  await load();
  await hide(true);
  await wait(300);
  await hide(false);
  await wait(1000);
  expect(splash()).toBeOnTheScreen();
});

test('over the lock screen, the splash disappears at once', async () => {
  const { splash, hide } = await start(ActiveRouter.AWAITING_REAUTH);
  await hide(true);
  expect(mockHide).toHaveBeenCalled();
  expect(splash()).toBeNull();
  // It doesn't come back before its picture has loaded.
  await hide(false);
  expect(splash()).toBeNull();
});
