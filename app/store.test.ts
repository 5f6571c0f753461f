import AsyncStorage from '@react-native-async-storage/async-storage';
import { setAppCountry, setSplashScreenHidden } from '@/state/app/actions';
import { completeAuthDetails, deviceTokenRequest } from '@/state/auth/actions';
import { persistor, store } from './store';

jest.mock('./rootSaga', () => ({ *sagas() {} }));

async function kept(entry: string) {
  const { _persist, ...fields } = JSON.parse((await AsyncStorage.getItem(`persist:${entry}`)) ?? '{}');
  return fields;
}

test('the country and the customer id survive a restart of the app, but the session does not', async () => {
  if (!persistor.getState().bootstrapped) await new Promise<void>((resolve) => persistor.subscribe(resolve));
  const customer = { customerId: 1, emailId: 'ann@mail.test' };
  store.dispatch(completeAuthDetails.success({ customer, formattedCustomerId: 'W1' }));
  store.dispatch(deviceTokenRequest.success({ accessToken: 'secret' }));
  store.dispatch(setAppCountry('840'));
  store.dispatch(setSplashScreenHidden(true));
  await persistor.flush();
  expect(await kept('auth')).toEqual({ formattedCustomerId: '"W1"' });
  expect(await kept('app')).toEqual({ country: '"840"', locale: '"en-GB"' });
});
