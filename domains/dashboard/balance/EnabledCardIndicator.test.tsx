import { screen } from '@testing-library/react-native';
import { BooleanFlag } from '@/services/flags/flagKeys';
import type { ActivePurchaseUnlock, CustomerPlan, CustomerSpend } from '@/shared/domain/customerRecords';
import { makeRetailer } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { EnabledCardIndicator } from './EnabledCardIndicator';

const product = { loanProducts: [{ code: 'payIn4Over3m25dwn' as const, name: 'Pay over 3 months' }] };
const atShop: ActivePurchaseUnlock = {
  currentlyActive: true,
  expiryTime: '2031-03-03T14:00:00.000Z',
  purchaseUnlockType: 'RETAILER',
  purchaseUnlockChannel: 'INSTORE',
  loanProductCode: 'payIn4Over3m25dwn',
  retailerId: 7,
  companyName: 'Corner Shop',
};
const anywhere: ActivePurchaseUnlock = {
  ...atShop,
  purchaseUnlockType: 'ANYWHERE',
  purchaseUnlockChannel: 'ONLINE',
  loanProductCode: undefined,
  withVarboNow: true,
};

const open = (activePurchaseUnlock?: ActivePurchaseUnlock, retailerId = 7, isExpressOn = false) =>
  render(<EnabledCardIndicator />, {
    state: {
      customer: {
        customerSpend: { activePurchaseUnlock } as CustomerSpend,
        customerPlan: { product } as CustomerPlan,
      },
      spend: { retailer: makeRetailer({ id: retailerId, vouchers: [{ code: 'SAVE10' }] as never }) },
      flags: {
        [BooleanFlag.NEW_ECJ_FLOW_ENABLED]: true,
        [BooleanFlag.VARBO_EXPRESS_ENABLED]: isExpressOn,
      },
    },
  });

test.each([
  [undefined, 'Enable card to shop online'],
  [{ ...atShop, expiryTime: undefined }, 'Enable card to shop online'],
  [atShop, 'Card is enabled to Pay over 3 months at Corner Shop in-store'],
  [
    { ...atShop, loanProductCode: 'payIn4Over6w25dwn' as const },
    'Card is enabled to Pay over 6 weeks at Corner Shop in-store',
  ],
  [anywhere, 'Card is enabled to Pay now at Anywhere online'],
])('for the unlock %j the dashboard says: %s', async (unlock, text) => {
  await open(unlock);
  expect(screen.getByText(text)).toBeVisible();
});

test.each([
  ['its own voucher counts', 7, true],
  ["another shop's voucher does not count", 8, false],
])('the enabled card leads back to its shop, where %s', async (_, retailerId, voucher) => {
  const { user, navigation } = await open(atShop, retailerId);
  await user.press(screen.getByRole('button'));
  expect(navigation.navigate).toHaveBeenCalledWith(
    'ECJEnableCard',
    expect.objectContaining({ retailerId: 7, retailerName: 'Corner Shop', isVarboAnywhere: false, voucher }),
  );
});

test('with the express flag on, customers are not asked to enable the card', async () => {
  await open(undefined, 7, true);
  expect(screen.queryByRole('button')).toBeNull();
});
