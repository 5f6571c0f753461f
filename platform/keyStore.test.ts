import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, setItem, setItemAsync } from 'expo-secure-store';
import { deviceInfo } from './deviceInfo';
import { secureStore } from './secureStore';

jest.mock('expo-secure-store', () => ({
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 2,
  getItem: () => null,
  setItem: jest.fn(),
  setItemAsync: jest.fn(),
}));

test('secrets on an iPhone never move to another phone, and can be read while the phone is locked', async () => {
  await secureStore.setItem('PASSCODE', '0258');
  const safely = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };
  expect(setItemAsync).toHaveBeenCalledWith('PASSCODE', '0258', safely);
  expect(setItem).toHaveBeenCalledWith('DEVICE_ID', deviceInfo.uniqueId, safely);
});
