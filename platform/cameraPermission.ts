import type { PermissionStatus } from './permissionStatus';

/** Asks nobody. An iPhone tells it only to what uses the camera. */
export const checkCamera = async (): Promise<PermissionStatus> => 'undecided';
