import { act, renderHook } from '@testing-library/react-native';
import { useFlashMessage } from '@/platform/flashMessage';
import { toast } from './toast';

test.each([
  ['success', 'success'],
  ['error', 'danger'],
  ['warning', 'warning'],
  ['standard', 'default'],
] as const)('a toast of kind %s stays for six seconds', async (kind, type) => {
  jest.useFakeTimers();
  const { result } = await renderHook(useFlashMessage);
  await act(async () => toast[kind]('Copied', 'Your card number'));
  await act(async () => jest.advanceTimersByTime(5999));
  expect(result.current).toMatchObject({ message: 'Copied', description: 'Your card number', type });
  await act(async () => jest.advanceTimersByTime(1));
  expect(result.current).toBeNull();
  jest.useRealTimers();
});
