// An empty app to compare ours with: one plain screen on top of the same basic libraries.
import AsyncStorage from '@react-native-async-storage/async-storage';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { configureStore, createReducer, Tuple } from '@reduxjs/toolkit';
import axios from 'axios';
import { registerRootComponent } from 'expo';
import { IntlProvider } from 'react-intl';
import { StyleSheet, Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated, { FadeIn } from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { persistReducer, persistStore } from 'redux-persist';
import { PersistGate } from 'redux-persist/integration/react';
import createSagaMiddleware from 'redux-saga';
import { type DefaultTheme, ThemeProvider } from 'styled-components/native';
import { call, takeEvery } from 'typed-redux-saga';

const client = axios.create({ baseURL: '/' });
const sagaMiddleware = createSagaMiddleware();
const store = configureStore({
  reducer: persistReducer(
    { key: 'empty', storage: AsyncStorage },
    createReducer({}, () => {}),
  ),
  middleware: () => new Tuple(sagaMiddleware),
});
const persistor = persistStore(store);
sagaMiddleware.run(function* watch() {
  yield* takeEvery('tap', function* () {
    yield* call(() => client.get('tap'));
  });
});

const Stack = createStackNavigator();
const theme = {} as DefaultTheme;

const Screen = () => (
  <Animated.View entering={FadeIn}>
    <Text>Empty</Text>
  </Animated.View>
);

const App = () => (
  <SafeAreaProvider>
    <Provider store={store}>
      <PersistGate persistor={persistor}>
        <IntlProvider locale="en">
          <ThemeProvider theme={theme}>
            <GestureHandlerRootView style={StyleSheet.absoluteFill}>
              <NavigationContainer>
                <Stack.Navigator>
                  <Stack.Screen name="Empty" component={Screen} />
                </Stack.Navigator>
              </NavigationContainer>
            </GestureHandlerRootView>
          </ThemeProvider>
        </IntlProvider>
      </PersistGate>
    </Provider>
  </SafeAreaProvider>
);

registerRootComponent(App);
