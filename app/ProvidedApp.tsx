import { preventAutoHideAsync } from 'expo-splash-screen';
import { App } from './App';
import { SuperProvider } from './SuperProvider';

// The animated splash screen takes over from the native one and hides it.
preventAutoHideAsync();

export function ProvidedApp() {
  return (
    <SuperProvider>
      <App />
    </SuperProvider>
  );
}
