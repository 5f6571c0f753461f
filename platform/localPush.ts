import { deviceInfo } from './deviceInfo';
import { guarded } from './guarded';
import { tell } from './journal';

const SDK = 'localPush';

/** Registers this device for pushes of its own platform. The token is the device's address there. */
export const localPush = guarded(SDK, {
  configure({ onRegister }: { onRegister: (token: string) => void }) {
    tell(SDK, 'configure');
    setTimeout(() => onRegister(`local-${deviceInfo.uniqueId}`));
  },
});
