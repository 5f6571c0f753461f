import { renderHook } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useRoom } from './useRoom';

test.each([
  ['a small iPhone', { height: 667, top: 20, bottom: 0 }, true],
  ['a small Android with the bar of three buttons', { height: 640, top: 24, bottom: 48 }, false],
])('%s %j has room to spare: %s', async (_, { height, ...bars }, isSpacious) => {
  Dimensions.set({ window: { ...Dimensions.get('window'), height } });
  const { result } = await renderHook(useRoom, {
    wrapper: ({ children }) => (
      <SafeAreaInsetsContext value={{ ...bars, left: 0, right: 0 }}>{children}</SafeAreaInsetsContext>
    ),
  });
  expect(result.current.spacious).toBe(isSpacious);
});
