import { act, screen } from '@testing-library/react-native';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { CountryCode } from '@/shared/domain/country';
import type { CustomerPlan, CustomerSpend } from '@/shared/domain/customerRecords';
import { fetchAllUserSettings } from '@/state/settings/actions';
import { fetchPurchaseProducts } from '@/state/spend/products/actions';
import type { PurchaseProduct } from '@/state/spend/products/types';
import { render } from '@/testing/render';
import { ChooseHowYouPay } from './ChooseHowYouPay';
import { FeesRow } from './FeesRow';

const customerSpend = { currency: 'GBP', availableToSpend: 400 } as CustomerSpend;

const productsWith = (loan: Partial<PurchaseProduct>) => ({
  debits: [],
  loans: [
    {
      code: 'payIn4Over6w25dwn',
      name: 'Pay over 6 weeks',
      status: { allowed: true },
      ...loan,
    } as PurchaseProduct,
  ],
});

test.each([
  [0, 0, 'No fees'],
  [0, 2.5, '£2.50 Anywhere fee, No fees'],
  [1, 2.5, '£2.50 Anywhere fee, £1.00 fee'],
  [2.5, 2.5, '£2.50 fee'],
  [3, 2.5, '£3.00 fee'],
])('a fee of %p where %p is usual reads "%s"', async (transactionFee, defaultFee, texts) => {
  await render(<FeesRow transactionFee={transactionFee} defaultFee={defaultFee} />, {
    state: { customer: { customerSpend } },
  });
  const shown = screen.getAllByText(/fee/, { includeHiddenElements: true });
  expect(shown.map(({ children }) => children.join('')).join(', ')).toBe(texts);
});

test("the customer's usual way to pay is chosen as soon as it is known and allowed", async () => {
  const { dispatch, getState } = await render(<ChooseHowYouPay isVarboAnywhere error={false} />, {
    state: {
      flags: { [BooleanFlag.VARBO_EXPRESS_ENABLED]: true },
      customer: { customerSpend },
      spend: { purchaseProducts: productsWith({ status: { allowed: false } }) },
    },
  });
  expect(screen.getByText('Currently unavailable')).toBeVisible();
  expect(getState().spend.purchaseUnlockMethod).toBe('NONE');
  await act(async () => dispatch(fetchPurchaseProducts.success({ products: productsWith({}) })));
  expect(getState().spend.purchaseUnlockMethod).toBe('NONE');
  await act(async () => dispatch(fetchAllUserSettings.success([])));
  expect(getState().spend.purchaseUnlockMethod).toBe('BNPL');
  expect(screen.getByRole('button', { name: /^Pay over 6 weeks/ })).toBeSelected();
});

test.each([
  [0.25, ['25%', '25%', '25%', '25%'], '75%'],
  [0.5, ['1st', '2nd', '3rd', '4th'], '50%'],
])('US customers who pay %p at once see their four payments', async (firstInstalmentFraction, pies, rest) => {
  const loan = productsWith({});
  await render(<ChooseHowYouPay isVarboAnywhere error={false} />, {
    state: {
      app: { country: CountryCode.US },
      customer: { customerSpend, customerPlan: { firstInstalmentFraction } as CustomerPlan },
      spend: { purchaseProducts: loan, purchaseUnlockProduct: loan.loans[0] },
    },
  });
  expect(screen.getAllByText(/^(25%|\d[a-z]{2})$/).map(({ children }) => children.join(''))).toEqual(pies);
  expect(screen.getByText(new RegExp(`^${rest} spread equally`))).toBeVisible();
});
