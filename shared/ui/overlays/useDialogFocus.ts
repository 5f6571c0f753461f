import type { Ref } from 'react';
import type { HostInstance } from 'react-native';

/** On a phone the screen reader finds its own way. */
export const useDialogFocus = (_onClose: () => void): Ref<HostInstance> => null;
