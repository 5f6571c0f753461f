import AsyncStorage from '@react-native-async-storage/async-storage';
import type { RootState } from '@/state/rootState';

jest.mock('./rootSaga', () => ({ *sagas() {} }));

test('shops that an earlier version stored, with nulls as the back end sent them, can be drawn', async () => {
  const storefrontGroups = [{ groupType: 'SHOP_AGAIN', groupName: null, retailerList: null }];
  const shop = { id: 1, companyName: 'Shop', displayTags: null, fees: { online: null } };
  await AsyncStorage.setItem(
    'persist:retailer',
    JSON.stringify({
      storefrontGroups: JSON.stringify(storefrontGroups),
      shopAgainRetailers: JSON.stringify([shop]),
      recommendedRetailers: 'null',
      _persist: '{"version":-1,"rehydrated":true}',
    }),
  );
  const { persistor, store } = require('./store') as typeof import('./store');
  if (!persistor.getState().bootstrapped) await new Promise<void>((resolve) => persistor.subscribe(resolve));
  const { retailer } = store.getState() as RootState;
  expect(retailer.storefrontGroups).toEqual([{ groupType: 'SHOP_AGAIN' }]);
  expect(retailer.shopAgainRetailers).toEqual([{ id: 1, companyName: 'Shop', fees: { online: null } }]);
  expect(retailer.recommendedRetailers).toBeNull();
});
