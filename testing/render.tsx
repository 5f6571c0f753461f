import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { act, render as renderElement, userEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { IntlProvider } from '@/i18n/IntlProvider';
import { defaultTheme } from '@/shared/theme/theme';
import { ModalProvider } from '@/ui/overlays/ModalProvider';
import { ToolTipProvider } from '@/ui/overlays/tooltips/ToolTipProvider';
import { startSagas } from './startSagas';

interface Given extends NonNullable<Parameters<typeof startSagas>[1]> {
  /** Sagas that run beside the element, for tests of what a screen sets off. Their calls get the given `answers`. */
  sagas?: Parameters<typeof startSagas>[0];
  /** The params of the screen's route. */
  params?: object;
}

const phone = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
};

/** The navigation of a focused screen. Its mocks record what the screen does with it. */
const makeNavigation = () => ({
  navigate: jest.fn(),
  goBack: jest.fn(),
  replace: jest.fn(),
  push: jest.fn(),
  pop: jest.fn(),
  popToTop: jest.fn(),
  reset: jest.fn(),
  dispatch: jest.fn(),
  setOptions: jest.fn(),
  setParams: jest.fn(),
  canGoBack: () => true,
  isFocused: jest.fn(() => true),
  addListener: jest.fn(() => () => {}),
  getParent: () => undefined,
  getState: () => ({ routeNames: [], routes: [{ key: 'screen' }], index: 0 }),
});

/** Draws an element within everything that the app puts around its screens. */
export async function render(element: ReactElement, { sagas = [], params, ...given }: Given = {}) {
  const app = startSagas(sagas, given);
  const navigation = makeNavigation();
  const route = { key: 'screen', name: 'Screen', params };
  const view = await renderElement(element, {
    wrapper: ({ children }) => (
      <GestureHandlerRootView>
        <Provider store={app.store}>
          <ThemeProvider theme={defaultTheme}>
            <SafeAreaProvider initialMetrics={phone}>
              <IntlProvider>
                <NavigationContext value={navigation as never}>
                  <NavigationRouteContext value={route}>
                    <ToolTipProvider>
                      <ModalProvider>{children}</ModalProvider>
                    </ToolTipProvider>
                  </NavigationRouteContext>
                </NavigationContext>
              </IntlProvider>
            </SafeAreaProvider>
          </ThemeProvider>
        </Provider>
      </GestureHandlerRootView>
    ),
  });
  const turnTo = (change: 'blur' | 'focus') =>
    act(async () => {
      navigation.isFocused.mockReturnValue(change === 'focus');
      const listeners = navigation.addListener.mock.calls as unknown as [string, () => void][];
      for (const [event, listener] of listeners) if (event === change) listener();
    });
  /** Another screen comes in front of this one. */
  const leave = () => turnTo('blur');
  const comeBack = () => turnTo('focus');
  return { ...view, ...app, navigation, leave, comeBack, route, user: userEvent.setup() };
}
