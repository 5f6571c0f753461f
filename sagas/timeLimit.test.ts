import { client } from '@/api/clients';
import { fetchDebitCardDetails, fetchTransactionHistory, fetchVirtualCard } from '@/state/customer/actions';
import { fetchSearchRetailers } from '@/state/retailer/actions';
import { fetchTransactionDetails } from '@/state/spend/purchaseDetails/actions';
import { startSagas } from '@/testing/startSagas';
import { watchCustomerSagas } from './customer/customerSagas';
import { watchRetailerSagas } from './retailer/retailerSagas';
import { watchSpendSagas } from './spend/spendSagas';

test.each([
  ['the purchases', fetchTransactionHistory.start({ page: 1 })],
  ['a purchase', fetchTransactionDetails.start({ gpsTransactionId: '7' })],
  ['a search', fetchSearchRetailers.start('shoes')],
  ['the Varbo card', fetchVirtualCard.start(undefined)],
  ['the debit card', fetchDebitCardDetails.start(undefined)],
])('the request for %s fails if no answer has come after 20 seconds', (_, action) => {
  const app = startSagas([watchCustomerSagas, watchRetailerSagas, watchSpendSagas]);
  const limits: (number | undefined)[] = [];
  client.defaults.adapter = ({ timeout }) => {
    limits.push(timeout);
    return new Promise(() => {});
  };
  app.dispatch(action);
  expect(limits).toEqual([20_000]);
  app.stop();
});
