import { getIpAddressAsync } from 'expo-network';

/** Gives "0.0.0.0" if the device has no address. */
export const getIpAddress = (): Promise<string> => getIpAddressAsync();
