import type { PermissionStatus } from './permissionStatus';

/** Doesn't ask the customer. Always undecided: an iPhone tells the permission only to code that uses the camera. */
export const checkCamera = async (): Promise<PermissionStatus> => 'undecided';
