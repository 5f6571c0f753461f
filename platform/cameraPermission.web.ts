import type { checkCamera as onPhones } from './cameraPermission';
import type { PermissionStatus } from './permissionStatus';

const STATUS: Record<PermissionState, PermissionStatus> = {
  granted: 'granted',
  prompt: 'undecided',
  denied: 'blocked',
};

export const checkCamera: typeof onPhones = async () =>
  STATUS[(await navigator.permissions.query({ name: 'camera' })).state];
