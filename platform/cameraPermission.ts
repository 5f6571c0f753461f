import type { PermissionStatus } from './permissionStatus';

/**
 * Looks up the permission without asking the customer. An iPhone tells it only to apps with code for the camera. This
 * app has none, so the answer is always "undecided".
 */
export const checkCamera = async (): Promise<PermissionStatus> => 'undecided';
