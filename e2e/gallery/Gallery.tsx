import { NavigationContainer } from '@react-navigation/native';
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { sliceReducers } from '@/app/sliceReducers';
import { initFont } from '@/app/startup/initFont';
import { IntlProvider } from '@/i18n/IntlProvider';
import { defaultTheme } from '@/shared/theme/theme';
import { ModalProvider } from '@/ui/overlays/ModalProvider';
import { ToolTipProvider } from '@/ui/overlays/tooltips/ToolTipProvider';
import { sections } from './sections';

const store = configureStore({ reducer: combineReducers(sliceReducers) });

/** Draws every component in its states. "#icons" in the address draws that section alone. */
export function Gallery() {
  const [hasFonts, setHasFonts] = useState(false);
  useEffect(() => {
    initFont().then(setHasFonts);
  }, []);
  if (!hasFonts) return null;

  const wanted = window.location.hash.slice(1);
  return (
    <GestureHandlerRootView>
      <Provider store={store}>
        <ThemeProvider theme={defaultTheme}>
          <SafeAreaProvider>
            <IntlProvider>
              <ToolTipProvider>
                <ModalProvider>
                  <NavigationContainer>
                    <ScrollView role="main" tabIndex={0} testID="gallery">
                      {Object.entries(sections).map(([name, Content]) =>
                        !wanted || name === wanted ? <Content key={name} /> : null,
                      )}
                    </ScrollView>
                  </NavigationContainer>
                </ModalProvider>
              </ToolTipProvider>
            </IntlProvider>
          </SafeAreaProvider>
        </ThemeProvider>
      </Provider>
    </GestureHandlerRootView>
  );
}
