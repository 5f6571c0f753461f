import { screen } from '@testing-library/react-native';
import type { ECJParams } from '@/shared/domain/ecjParams';
import { fetchCustomerPlan } from '@/state/customer/actions';
import type { StoresEnum } from '@/state/customer/types';
import { render } from '@/testing/render';
import { Button } from '@/ui/controls/Button';
import { useInitECJ } from './useInitECJ';

function Start(params: ECJParams) {
  const { initECJ } = useInitECJ({ ...params, isNewECJ: true });
  return <Button title="Start" onPress={() => initECJ({ saveCurrentRetailer: true })} />;
}

test('a plan that was asked for before the connection was lost is asked for anew', async () => {
  const state = { loading: { [fetchCustomerPlan.loadingKey]: true } };
  const { user, actions } = await render(<Start retailerId={7} />, { state });
  await user.press(screen.getByRole('button'));
  expect(actions).toContainEqual(fetchCustomerPlan.start());
});

test.each<[string, ECJParams, StoresEnum]>([
  ['ONLINE', { retailerId: 7, retailerStoreType: 'online' }, 'instore'],
  ['INSTORE', { retailerId: 7, retailerStoreType: 'instore' }, 'online'],
  ['INSTORE', { retailerId: 7, retailerStoreType: 'both' }, 'instore'],
  ['ONLINE', { retailerId: 7, retailerStoreType: 'both' }, 'online'],
  ['INSTORE', { retailerId: 7 }, 'instore'],
  ['NONE', { isVarboAnywhere: true }, 'instore'],
])('the place to pay is set to %s for %j from the tab "%s"', async (channel, params, storefrontStore) => {
  const { user, getState } = await render(<Start {...params} />, {
    state: { customer: { storefrontStore }, spendPersist: { currentRetailer: { id: 1 } } },
  });
  await user.press(screen.getByRole('button'));
  const { spend, spendPersist } = getState();
  expect(spend.purchaseUnlockChannel).toBe(channel);
  expect(spend.purchaseUnlockType).toBe(params.retailerId ? 'RETAILER' : 'ANYWHERE');
  expect(spendPersist.currentRetailer?.id).toBe(params.retailerId);
});
