import { act, screen, waitFor } from '@testing-library/react-native';
import { UpcomingPaymentsScreen } from '@/domains/upcoming-payments/UpcomingPaymentsScreen';
import { watchCustomerSagas } from '@/sagas/customer/customerSagas';
import { watchSpendSagas } from '@/sagas/spend/spendSagas';
import { pay } from '@/sandbox/purchases/purchase';
import { timeOf } from '@/sandbox/time';
import { fetchCustomerSpend, fetchTransactionDetail } from '@/state/customer/actions';
import { render } from '@/testing/render';
import { signInAs } from '@/testing/sandboxAnswers';
import { AllPurchasesScreen } from './list/AllPurchasesScreen';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

test.each([
  ['purchases', AllPurchasesScreen, 'overdue-payments-banner'],
  ['upcoming payments', UpcomingPaymentsScreen, 'overdue-copy'],
])('the list of %s no longer calls a sum overdue that was paid elsewhere', async (_, Screen, testID) => {
  const { sandbox, customer, state, answers } = signInAs('chloe@varbo.example');
  const app = await render(<Screen />, { sagas: [watchCustomerSagas, watchSpendSagas], state, answers });
  // The dashboard has fetched these.
  await act(async () => app.dispatch(fetchCustomerSpend.start()));
  await act(async () => app.dispatch(fetchTransactionDetail.start()));
  expect(await screen.findByTestId(testID)).toHaveTextContent(/£21.12/);
  await app.leave();
  const purchases = customer.purchases.map((each) => pay(each, 21_12, timeOf(new Date())));
  sandbox.state.customers[customer.id] = { ...customer, purchases };
  await app.comeBack();
  await waitFor(() => expect(screen.queryByTestId(testID)).toBeNull());
});
