import type { getIpAddress as onPhones } from './ipAddress';

/** A browser doesn't know its own address, and the app asks no other service for it. */
export const getIpAddress: typeof onPhones = async () => '0.0.0.0';
