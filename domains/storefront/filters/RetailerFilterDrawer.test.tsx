import { act, screen } from '@testing-library/react-native';
import { fetchFilteredRetailers, fetchFilteredRetailersTotal } from '@/state/retailer/actions';
import { render } from '@/testing/render';
import { Button } from '@/ui/controls/Button';
import { useBottomSheetModalBehaviour } from '@/ui/overlays/useBottomSheetModalBehaviour';
import { RetailerFilterDrawer } from './RetailerFilterDrawer';
import type { FilterDrawParent } from './useRetailerFilters';

function Screen({ parentScreen }: { parentScreen: FilterDrawParent }) {
  const { sheetModalRef, sheetModalVisible, handleOpen, handleClose } = useBottomSheetModalBehaviour();
  return (
    <>
      <Button title="Filter" onPress={handleOpen} />
      <Button title="Close" onPress={handleClose} />
      <RetailerFilterDrawer
        ref={sheetModalRef}
        drawerVisible={sheetModalVisible}
        onClose={handleClose}
        parentScreen={parentScreen}
      />
    </>
  );
}

async function openDrawer(parentScreen: FilterDrawParent, vouchersApplied = false) {
  const retailerFilters = [
    { value: 'vouchers' as const, checked: vouchersApplied },
    { value: 'onlineDynamicRewards' as const, checked: false },
    { value: 'lowerFees' as const, checked: false },
  ];
  const app = await render(<Screen parentScreen={parentScreen} />, {
    state: { customer: { retailerFilters } },
  });
  const press = (name: string) =>
    app.user.press(screen.getByRole('button', { name, includeHiddenElements: true }));
  await press('Filter');
  return {
    ...app,
    press,
    count: (
      end: ReturnType<typeof fetchFilteredRetailersTotal.success | typeof fetchFilteredRetailersTotal.error>,
    ) => act(async () => app.dispatch(end)),
    chosen: () =>
      ['Voucher codes', 'Higher rewards', 'Lower fees'].filter((name) =>
        screen.queryByRole('button', { name, selected: true }),
      ),
  };
}

test('the filters for rewards and for fees exclude each other, and vouchers go with both', async () => {
  const { press, chosen } = await openDrawer('dashboard');
  for (const name of ['Voucher codes', 'Lower fees', 'Higher rewards']) await press(name);
  expect(chosen()).toEqual(['Voucher codes', 'Higher rewards']);
  await press('Higher rewards');
  expect(chosen()).toEqual(['Voucher codes']);
});

test('the button says how many shops match, and works even if they cannot be counted', async () => {
  const { press, count, actions, navigation, getState } = await openDrawer('dashboard');
  await count(fetchFilteredRetailersTotal.success(0));
  expect(screen.getByRole('button', { name: 'Show brands' })).toBeDisabled();
  await press('Voucher codes');
  await count(fetchFilteredRetailersTotal.success(1));
  expect(screen.getByRole('button', { name: 'Show 1 brand' })).toBeEnabled();
  await press('Lower fees');
  expect(screen.getByRole('button', { name: 'Show brands' })).toBeDisabled();
  await count(fetchFilteredRetailersTotal.error({ message: 'Sorry' }));
  await press('Show brands');
  expect(getState().customer.retailerFilters.filter(({ checked }) => checked)).toHaveLength(2);
  expect(actions).toContainEqual(fetchFilteredRetailers.start({ page: 1 }));
  expect(navigation.navigate).toHaveBeenCalledWith('FilteredRetailers');
});

test.each([
  ['dashboard', ['Voucher codes', 'Lower fees']],
  ['results', ['Voucher codes']],
] as const)('on the %s, a drawer closed without applying keeps %j', async (parentScreen, expected) => {
  const { press, chosen } = await openDrawer(parentScreen, true);
  await press('Lower fees');
  await press('Close');
  await press('Filter');
  expect(chosen()).toEqual(expected);
});
