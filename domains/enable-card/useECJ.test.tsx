import { screen } from '@testing-library/react-native';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { ActivePurchaseUnlock, CustomerSpend } from '@/shared/domain/customerRecords';
import { type ECJParams, toECJParams } from '@/shared/domain/ecjParams';
import { makeRetailer } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { Button } from '@/ui/controls/Button';
import { ECJContext } from './ECJContext';
import { useECJ } from './useECJ';

const shop: ECJParams = {
  ...toECJParams(makeRetailer({ id: 7, departmentId: 2, storeType: 'both', vouchers: [{ code: 'TEN' }] })),
  isVarboAnywhere: false,
  storefront: 'instore',
};
const anywhere: ECJParams = { isVarboAnywhere: true, storefront: 'online' };

function Tap({ params }: { params: ECJParams }) {
  const { navigateToECJ } = useECJ();
  return <Button title="Shop" onPress={() => navigateToECJ(params)} />;
}

async function tap(params: ECJParams, isNewFlowOn: boolean, unlock?: Partial<ActivePurchaseUnlock>) {
  const setECJParams = jest.fn();
  const customerSpend = { activePurchaseUnlock: unlock } as CustomerSpend;
  const { user, navigation } = await render(
    <ECJContext value={{ params: null, setECJParams }}>
      <Tap params={params} />
    </ECJContext>,
    { state: { customer: { customerSpend }, flags: { [BooleanFlag.NEW_ECJ_FLOW_ENABLED]: isNewFlowOn } } },
  );
  await user.press(screen.getByRole('button'));
  return { opened: navigation.navigate.mock.calls, drawer: setECJParams.mock.calls };
}

test('the older flow is told the shop and the storefront tab', async () => {
  const { opened } = await tap(shop, false, { retailerId: 7 });
  const params = { retailerId: 7, departmentId: 2, isVarboAnywhere: false, storefront: 'instore' };
  expect(opened).toEqual([['ECJStack', { screen: 'RetailerAnywhere', params }]]);
});

test.each<[string, ECJParams, Partial<ActivePurchaseUnlock> | undefined, 'card' | 'drawer']>([
  ['nothing is unlocked', shop, undefined, 'drawer'],
  ['this shop is unlocked', shop, { retailerId: 7, purchaseUnlockType: 'RETAILER' }, 'card'],
  ['another shop is unlocked', shop, { retailerId: 8, purchaseUnlockType: 'RETAILER' }, 'drawer'],
  ['the card is unlocked, but not for this shop', shop, { purchaseUnlockType: 'ANYWHERE' }, 'drawer'],
  ['Varbo Anywhere is wanted and unlocked', anywhere, { purchaseUnlockType: 'ANYWHERE' }, 'card'],
  ['no shop is named, and Varbo Anywhere is unlocked', {}, { purchaseUnlockType: 'ANYWHERE' }, 'card'],
  ['a shop is unlocked, not Anywhere', anywhere, { retailerId: 7, purchaseUnlockType: 'RETAILER' }, 'drawer'],
])('the new flow opens an enabled card, or else the drawer: %s', async (_, params, unlock, place) => {
  const { opened, drawer } = await tap(params, true, unlock);
  const handedOver = { isVarboAnywhere: true, ...params };
  expect(opened).toEqual(place === 'card' ? [['ECJEnableCard', handedOver]] : []);
  expect(drawer).toEqual(place === 'drawer' ? [[handedOver]] : []);
});
