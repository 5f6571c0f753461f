import { screen } from '@testing-library/react-native';
import type { CustomerPlan, CustomerSpend } from '@/shared/domain/customerRecords';
import type { PurchaseProduct } from '@/state/spend/products/types';
import { render } from '@/testing/render';
import { FeeInfo } from './FeeInfo';

test.each<[string, number, number, 'ONLINE' | 'INSTORE', string[]]>([
  ['zero, whatever the usual fee is', 0, 2.5, 'ONLINE', ['No fees']],
  ['lower than usual', 1.5, 2.5, 'ONLINE', ['£1.50 fee', '£2.50 fee']],
  ['as high as usual', 2.5, 2.5, 'ONLINE', ['£2.50 fee']],
  ['higher than usual', 3, 2.5, 'ONLINE', ['£3.00 fee']],
  ['different in store', 3, 2.5, 'INSTORE', ['£1.00 fee', '£2.50 fee']],
])('the right fee is shown if it is %s', async (_, online, usual, purchaseUnlockChannel, texts) => {
  await render(<FeeInfo product={{ fees: { online, instore: 1 } } as PurchaseProduct} />, {
    state: {
      spend: { purchaseUnlockChannel },
      customer: {
        customerSpend: { currency: 'GBP' } as CustomerSpend,
        customerPlan: { product: { productFees: { defaultPurchaseFee: usual } } } as CustomerPlan,
      },
    },
  });
  const fees = screen.getAllByText(/fee/, { includeHiddenElements: true });
  expect(fees.map(({ children }) => children[0])).toEqual(texts);
});
