import { AppState, type AppStateStatus } from 'react-native';
import { biometrics } from './biometrics';

/** As on Android: a check that is asked for while the app is in the background never ends. */
jest.mock('expo-local-authentication', () => ({
  authenticateAsync: () =>
    new Promise((resolve) => {
      if (require('react-native').AppState.currentState === 'active') resolve({ success: true });
    }),
}));
const addListener = jest.spyOn(AppState, 'addEventListener');

function become(state: AppStateStatus) {
  AppState.currentState = state;
  for (const [, listener] of addListener.mock.calls) listener(state);
}

test('a customer who leaves the app while it starts is asked for biometrics when they are back', async () => {
  become('background');
  const answered = jest.fn();
  biometrics.authenticate().then(answered);
  await new Promise(setImmediate);
  become('active');
  await new Promise(setImmediate);
  expect(answered).toHaveBeenCalledWith({ success: true });
});
