import { act, renderHook } from '@testing-library/react-native';
import { showMessage, useFlashMessage } from './flashMessage';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a message that takes the place of another one is shown for its own time', async () => {
  const { result } = await renderHook(() => useFlashMessage());
  const after = (time: number) => act(() => jest.advanceTimersByTime(time));
  await act(() => showMessage({ message: 'Saved', type: 'success', duration: 6000 }));
  await after(5000);
  await act(() => showMessage({ message: 'Sent', type: 'success' }));
  await after(1999);
  expect(result.current?.message).toBe('Sent');
  await after(1);
  expect(result.current).toBeNull();
});
