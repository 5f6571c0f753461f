import { screen } from '@testing-library/react-native';
import { makeMutable } from 'react-native-reanimated';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { CustomerPlan } from '@/shared/domain/customerRecords';
import { TransactionStatus } from '@/shared/domain/purchase';
import { RouteNames } from '@/shared/navigation/routeNames';
import { setStorefrontStore } from '@/state/customer/actions';
import { StoresEnum } from '@/state/customer/types';
import { fetchRetailers } from '@/state/retailer/actions';
import { makeRetailer, makeTransaction } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { RetailerFeaturedCarousel } from './RetailerFeaturedCarousel';

const shops = ['Alder', 'Bytemoor', 'Calder'].map((companyName, index) =>
  makeRetailer({ id: index + 1, companyName, storeType: 'both', voucher: { value: '10% off' } }),
);

const customerOf = (plan: string, limit: number, status: TransactionStatus) => ({
  flags: {
    [BooleanFlag.SHOW_REFERRAL]: true,
    [BooleanFlag.LIMIT_BUILDER]: true,
    [BooleanFlag.PAY_OVER_3_STOREFRONT_TILE]: true,
  },
  app: { promoInfo: { referrerValue: 10, refereeValue: 10 } },
  customer: {
    customerPlan: { product: { code: plan } } as CustomerPlan,
    limitBuilder: { limits: { min: 0, current: limit, max: 500 } },
    transactionHistory: { allTransactions: [makeTransaction({ status })] },
  },
});
const eligible = customerOf('varbo-x-standard', 100, TransactionStatus.COMPLETE);
const notEligible = customerOf('varbo-core', 500, TransactionStatus.COMPLETE_PARTIAL_REFUNDED);

const onRetailerPress = jest.fn();
const show = (count: number, state: typeof eligible) =>
  render(
    <RetailerFeaturedCarousel
      group={{ groupType: 'LANDSCAPE_LOGO', retailerList: shops.slice(0, count) }}
      groupIndex={2}
      currentStore={StoresEnum.INSTORE}
      onRetailerPress={onRetailerPress}
      timeout={makeMutable(0)}
    />,
    { state },
  );

test.each([
  [eligible, 3, 'Pay over 3 months, Alder, Credit Builder, Bytemoor, Referral, Calder'],
  [eligible, 1, 'Pay over 3 months, Alder, Credit Builder, Referral'],
  [eligible, 0, 'Pay over 3 months, Referral, Credit Builder'],
  [notEligible, 2, 'Alder, Bytemoor'],
])('our own tiles stand between the shops if the customer can use them', async (customer, count, pages) => {
  await show(count, customer);
  const names = screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel);
  expect(names.join(', ')).toBe(pages);
});

test('a press on a page opens the shops or the purchase, for the storefront tab of the carousel', async () => {
  const { user, actions, navigation } = await show(1, eligible);
  await user.press(screen.getByRole('button', { name: 'Pay over 3 months' }));
  const filter = { 'pay-over-3months': true };
  expect(actions).toEqual([setStorefrontStore(StoresEnum.INSTORE), fetchRetailers.start(filter)]);
  expect(navigation.navigate).toHaveBeenCalledWith(RouteNames.RETAILER_RESULTS, filter);

  await user.press(screen.getByRole('button', { name: 'Alder' }));
  expect(onRetailerPress).toHaveBeenCalledWith(
    expect.objectContaining({ retailerId: 1, retailerStoreType: 'both', voucher: true }),
  );
});
