import { deviceInfo } from './deviceInfo';
import { tell } from './journal';

/** Registers this device for pushes of its own platform. The token is the device's address there. */
export const localPush = {
  configure({ onRegister }: { onRegister: (token: string) => void }) {
    tell('localPush', 'configure');
    setTimeout(() => onRegister(`local-${deviceInfo.uniqueId}`));
  },
};
