// This import has to come first, so that a notification that starts the app finds its handler.
import '@/navigation/notifications/pushSetup';
import '@/platform/zoneOffsets';
import '@/platform/hiddenLayouts';
import '@/platform/idleTime';
import '@/platform/unsentForms';
import '@/platform/appIcon';
import { registerRootComponent } from 'expo';
import { ProvidedApp } from '@/app/ProvidedApp';
import { keyValueStore } from '@/platform/keyValueStore';
import { localPush } from '@/platform/localPush';
import { StorageKey } from '@/shared/device/sessionStorageKey';

localPush.configure({ onRegister: (token) => keyValueStore.setItem(StorageKey.INTERCOM_TOKEN, token) });

registerRootComponent(ProvidedApp);
