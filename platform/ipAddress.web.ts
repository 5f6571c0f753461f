import type { getIpAddress as onPhones } from './ipAddress';

/** A browser doesn't know its address, and nobody else is to be asked for it. */
export const getIpAddress: typeof onPhones = async () => '0.0.0.0';
