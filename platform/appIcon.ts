import { Platform } from 'react-native';
import { guarded } from './guarded';
import { tell } from './journal';
import { keyValueStore } from './keyValueStore';
import { showTabIcon } from './tabIcon';

const SDK = 'appIcon';
const CHOSEN = 'varbo.appIcon';

/** Each other icon has a name. The one that the app came with has none. */
export const ChangeIcon = guarded(SDK, {
  async getIcon(): Promise<string | null> {
    tell(SDK, 'getIcon');
    return keyValueStore.getItem(CHOSEN);
  },
  /** Answers with the icon that is in use then. */
  async changeIcon(name: string | null): Promise<string | null> {
    tell(SDK, 'changeIcon', name);
    if (Platform.OS === 'android') throw new Error('Android has no other icons');
    await (name ? keyValueStore.setItem(CHOSEN, name) : keyValueStore.removeItem(CHOSEN));
    showTabIcon(name);
    return name;
  },
});

// A phone shows the icon all the time, a browser's tab once the app has started.
if (Platform.OS === 'web') keyValueStore.getItem(CHOSEN).then(showTabIcon, () => {});
