/*
 * Mounts a single gallery section, picked by the hash of the page's address, inside the providers
 * set up here. The choice is made once, when the module loads; `App` then waits for the fonts and
 * draws the section. It reads `window.location`, so it is meant for a browser. This first import
 * is there for its side effects, and runs before the modules imported below it.
 */
import './scratchBig';
import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import { useFonts } from 'expo-font';
import type { ComponentType } from 'react';
import { ScrollView, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { sliceReducers } from '@/app/sliceReducers';
import { IntlProvider } from '@/i18n/IntlProvider';
import { ModalProvider } from '@/shared/ui/overlays/ModalProvider';
import { defaultTheme } from '@/shared/ui/theme/theme';
import { ControlsSection } from './ControlsSection';
import { FeedbackSection } from './FeedbackSection';
import { FormsSection } from './FormsSection';
import { HeadersSection } from './HeadersSection';
import { LayoutSection } from './LayoutSection';
import { ListsSection } from './ListsSection';
import { OverlaysSection } from './OverlaysSection';
import { TextsSection } from './TextsSection';

/**
 * The keys are the components' own names, so the hash must match one exactly, as in
 * `#ListsSection`.
 */
const sections: Record<string, ComponentType> = {
  ControlsSection,
  FeedbackSection,
  FormsSection,
  HeadersSection,
  LayoutSection,
  ListsSection,
  OverlaysSection,
  TextsSection,
};
/**
 * Created outside `App`, so that a new render keeps the same store and its state. `as never` turns
 * off the type check of the reducer.
 */
const store = configureStore({ reducer: combineReducers(sliceReducers) as never });
/**
 * Drops the leading `#`. A later change of the hash has no effect until the page is loaded again.
 */
const name = window.location.hash.slice(1);
/**
 * A missing or unknown name falls back to the controls.
 */
const Section = sections[name] ?? ControlsSection;

function App() {
  // The keys are the family names under which styles can refer to these files.
  const [loaded] = useFonts({
    'circular-book': require('@/shared/assets/fonts/Figtree_Book.ttf'),
    'circular-bold': require('@/shared/assets/fonts/Figtree_Bold.ttf'),
    'circular-book-italic': require('@/shared/assets/fonts/Figtree_Book_Italic.ttf'),
    'circular-medium': require('@/shared/assets/fonts/Figtree_Medium.ttf'),
  });
  // Holds back the whole tree, so no section is drawn or measured with a substitute font.
  if (!loaded) return null;
  // A component can only read context from providers above it, so the section comes innermost.
  // Names that start with 'List' or 'Head' get no padding and reach the edges: 'ListsSection' gets
  // 0, 'LayoutSection' 16.
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <Provider store={store}>
        <ThemeProvider theme={defaultTheme}>
          <SafeAreaProvider>
            <IntlProvider>
              <BottomSheetModalProvider>
                <ModalProvider>
                  <ScrollView style={{ flex: 1 }} testID="page">
                    <View style={{ padding: name.startsWith('List') || name.startsWith('Head') ? 0 : 16 }}>
                      <Section />
                    </View>
                  </ScrollView>
                </ModalProvider>
              </BottomSheetModalProvider>
            </IntlProvider>
          </SafeAreaProvider>
        </ThemeProvider>
      </Provider>
    </GestureHandlerRootView>
  );
}
registerRootComponent(App);
