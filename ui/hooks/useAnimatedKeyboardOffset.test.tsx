import { act } from '@testing-library/react-native';
import { type Animated, Keyboard, Platform } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { render } from '@/testing/render';
import { TabBarHeight } from '../layout/TabBarHeight';
import { useAnimatedKeyboardOffset } from './useAnimatedKeyboardOffset';

type Options = Parameters<typeof useAnimatedKeyboardOffset>[0];

function Screen({ options, onOffset }: { options: Options; onOffset: (offset: Animated.Value) => void }) {
  onOffset(useAnimatedKeyboardOffset(options));
  return null;
}

async function draw(options?: Options, insets = { top: 47, bottom: 34 }, tabBarHeight = 0) {
  const listeners = new Map<string, (event: object) => void>();
  jest.spyOn(Keyboard, 'addListener').mockImplementation((event, listener) => {
    listeners.set(event, listener as (event: object) => void);
    return { remove: () => listeners.delete(event) };
  });
  const onOffset = jest.fn<void, [Animated.Value]>();
  await render(
    <SafeAreaInsetsContext value={{ ...insets, left: 0, right: 0 }}>
      <TabBarHeight value={tabBarHeight}>
        <Screen options={options} onOffset={onOffset} />
      </TabBarHeight>
    </SafeAreaInsetsContext>,
  );
  return {
    offset: () => Number(JSON.stringify(onOffset.mock.lastCall?.[0])),
    keyboard: (event: string, duration: number) =>
      act(() => listeners.get(event)?.({ duration, endCoordinates: { height: 300 } })),
    wait: (time: number) => act(() => jest.advanceTimersByTime(time)),
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// The phone has an inset of 34 points at its bottom.
test.each<[Options, number, number]>([
  [undefined, 0, 266],
  [{ insetBottomEnabled: true, paddingBottom: 'm' }, 50, 316],
  [{ paddingBottom: 10 }, 10, 276],
])('with %j the content rests at %i and rises to %i', async (options, resting, raised) => {
  const { offset, keyboard, wait } = await draw(options);
  expect(offset()).toBe(resting);
  await keyboard('keyboardWillShow', 250);
  await wait(300);
  expect(offset()).toBe(raised);
  await keyboard('keyboardWillHide', 250);
  await wait(300);
  expect(offset()).toBe(resting);
});

test('above the tab bar, content rests on the bar and rises only by what the keyboard covers beyond it', async () => {
  const { offset, keyboard, wait } = await draw({ insetBottomEnabled: true }, undefined, 91);
  expect(offset()).toBe(0);
  await keyboard('keyboardWillShow', 250);
  await wait(300);
  expect(offset()).toBe(209);
});

test("the content rises over the keyboard and Android's three buttons below it", async () => {
  const platform = jest.replaceProperty(Platform, 'OS', 'android');
  const { offset, keyboard, wait } = await draw({ insetBottomEnabled: true }, { top: 24, bottom: 48 });
  platform.restore();
  await keyboard('keyboardWillShow', 0);
  await wait(300);
  expect(offset()).toBe(348);
});

test('the content moves for at least 200 ms, and the screen is told when the keyboard is there', async () => {
  const onKeyboardShown = jest.fn();
  const { offset, keyboard, wait } = await draw({ onKeyboardShown });
  await keyboard('keyboardWillShow', 0);
  await wait(100);
  expect(offset()).toBeLessThan(266);
  expect(onKeyboardShown).not.toHaveBeenCalled();
  await wait(150);
  expect(offset()).toBe(266);
  expect(onKeyboardShown).toHaveBeenCalledTimes(1);
});
