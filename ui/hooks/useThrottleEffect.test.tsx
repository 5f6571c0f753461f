import { renderHook } from '@testing-library/react-native';
import { useThrottleEffect } from './useThrottleEffect';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function openScreen() {
  const runs: string[] = [];
  const screen = await renderHook((text: string) => useThrottleEffect(() => runs.push(text), 1000, [text]), {
    initialProps: '',
  });
  return { ...screen, runs };
}

test('a throttled effect first runs one delay after the screen opens', async () => {
  const { runs } = await openScreen();
  jest.advanceTimersByTime(999);
  expect(runs).toEqual([]);
  jest.advanceTimersByTime(5000);
  expect(runs).toEqual(['']);
});

test('during a burst of changes, a throttled effect runs once in each delay, with the latest value', async () => {
  const { runs, rerender } = await openScreen();
  jest.advanceTimersByTime(1300);
  await rerender('s');
  jest.advanceTimersByTime(200);
  await rerender('sh');
  jest.advanceTimersByTime(499);
  expect(runs).toEqual(['']);
  jest.advanceTimersByTime(1);
  expect(runs).toEqual(['', 'sh']);
});

test('after a quiet spell, a change runs a throttled effect at once', async () => {
  const { runs, rerender } = await openScreen();
  jest.advanceTimersByTime(6000);
  await rerender('shoes');
  jest.advanceTimersByTime(0);
  expect(runs).toEqual(['', 'shoes']);
});

test('a throttled effect does not run after the screen is left', async () => {
  const { runs, unmount } = await openScreen();
  await unmount();
  jest.advanceTimersByTime(5000);
  expect(runs).toEqual([]);
});
