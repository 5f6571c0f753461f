import { Platform } from 'react-native';
import { guarded } from './guarded';
import { tell } from './journal';
import { keyValueStore } from './keyValueStore';
import { showTabIcon } from './tabIcon';

const SDK = 'appIcon';
const CHOSEN = 'varbo.appIcon';

/** Changes the app's icon. Each icon has a name, except for the original one: null stands for that. */
export const ChangeIcon = guarded(SDK, {
  async getIcon(): Promise<string | null> {
    tell(SDK, 'getIcon');
    return keyValueStore.getItem(CHOSEN);
  },
  /** Gives the name of the icon that is in use afterwards. */
  async changeIcon(name: string | null): Promise<string | null> {
    tell(SDK, 'changeIcon', name);
    if (Platform.OS === 'android') throw new Error('Android has no other icons');
    await (name ? keyValueStore.setItem(CHOSEN, name) : keyValueStore.removeItem(CHOSEN));
    showTabIcon(name);
    return name;
  },
});

// A phone keeps the chosen icon by itself. A browser's tab has to be given it at each start.
if (Platform.OS === 'web') keyValueStore.getItem(CHOSEN).then(showTabIcon, () => {});
