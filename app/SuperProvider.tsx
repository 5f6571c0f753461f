import type { ReactNode } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { ThemeProvider } from 'styled-components/native';
import { MessageBridge } from '@/i18n/callConfig';
import { IntlProvider } from '@/i18n/IntlProvider';
import { DatadogProvider } from '@/platform/remoteLogging';
import { datadogAutoInstrumentation } from '@/services/logging';
import { defaultTheme } from '@/shared/theme/theme';
import { persistor, store } from './store';

/** What every screen needs. Nothing below `PersistGate` is drawn until the stored state is back. */
export function SuperProvider({ children }: { children: ReactNode }) {
  return (
    <DatadogProvider configuration={datadogAutoInstrumentation}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <Provider store={store}>
          <PersistGate persistor={persistor}>
            <IntlProvider>
              <ThemeProvider theme={defaultTheme}>
                <MessageBridge>{children}</MessageBridge>
              </ThemeProvider>
            </IntlProvider>
          </PersistGate>
        </Provider>
      </SafeAreaProvider>
    </DatadogProvider>
  );
}
