import { registerRootComponent } from 'expo';
import { ProvidedApp } from './app/ProvidedApp';

registerRootComponent(ProvidedApp);
