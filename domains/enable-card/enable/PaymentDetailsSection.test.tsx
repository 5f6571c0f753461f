import { screen } from '@testing-library/react-native';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import type { PurchaseProduct } from '@/state/spend/products/types';
import { render } from '@/testing/render';
import { PaymentDetailsSection } from './PaymentDetailsSection';

const product = (code: PurchaseProduct['code'], downPayment?: number) =>
  ({ code, downPayment, fees: { online: 1.5, instore: 0 }, status: { allowed: true } }) as PurchaseProduct;

const show = (purchaseUnlockProduct: PurchaseProduct | null, unlock?: object) =>
  render(<PaymentDetailsSection rewardsEnabled testID="details" />, {
    state: {
      customer: {
        customerSpend: { currency: 'GBP', availableToSpend: 250, unlock } as CustomerSpend,
        customerPlan: { rewards: { totalAmount: 120, totalConverted: 1.2 } },
      },
      spend: {
        purchaseUnlockProduct,
        purchaseProducts: purchaseUnlockProduct && { debits: [], loans: [purchaseUnlockProduct] },
      },
    },
  });

test.each<[string, PurchaseProduct | null, (string | RegExp)[]]>([
  ['six weeks', product('payIn4Over6w50dwn', 0.5), [/^Pay 50% now/, '16.7%', /^Up to £250.00/, '£1.50 fee']],
  ['three months', product('payIn4Over3m25dwn'), [/three monthly/, 'months', /£75/, '£1.50 fee']],
  ['one payment', product('payInOne'), [/^The full purchase amount/, /^Up to £2,000/, '2% Rewards']],
])('a purchase over %s is shown with its own terms', async (_, chosen, texts) => {
  await show(chosen);
  for (const text of [...texts, 'Rewards applied £1.20']) {
    expect(screen.getAllByText(text)[0]).toBeVisible();
  }
});

test('the rewards depend on where the card is enabled to pay, not on the storefront tab in front', async () => {
  await render(<PaymentDetailsSection rewardsEnabled={false} testID="details" />, {
    state: {
      customer: { storefrontStore: 'instore' },
      spend: { purchaseUnlockProduct: product('payInOne'), purchaseUnlockChannel: 'ONLINE' },
      spendPersist: {
        currentRetailer: { storeType: 'both', dynamicRewards: { online: { type: 'PERCENT', amount: 3 } } },
      },
    },
  });
  expect(screen.getByText('5% Rewards')).toBeVisible();
});

test('a loan whose terms could not be fetched is not shown as a single payment', async () => {
  await show(null, { withVarboNow: false, loanProductCode: 'payIn4Over3m25dwn' });
  expect(screen.queryByTestId('details')).toBeNull();
});
