import { getIpAddressAsync } from 'expo-network';

/** "0.0.0.0" where the device knows none. */
export const getIpAddress = (): Promise<string> => getIpAddressAsync();
