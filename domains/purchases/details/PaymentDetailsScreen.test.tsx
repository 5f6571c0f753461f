import { act, screen } from '@testing-library/react-native';
import { watchSpendSagas } from '@/sagas/spend/spendSagas';
import { findCustomer } from '@/sandbox/state';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { TransactionStatus } from '@/shared/domain/purchase';
import { RouteNames } from '@/shared/navigation/routeNames';
import type { RootState } from '@/state/rootState';
import { fetchTransactionDetails } from '@/state/spend/purchaseDetails/actions';
import type { GivenAnswer } from '@/testing/backEndAnswers';
import { makeTransaction } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { signInAs } from '@/testing/sandboxAnswers';
import { PaymentDetailsScreen } from './PaymentDetailsScreen';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));

jest.mock('@/platform/flashMessage');

interface Given {
  flags?: RootState['flags'];
  /**
   * The first answers to the requests for the purchase, and to those whether it may be snoozed, in this order. The
   * sandbox gives all later ones.
   */
  failures?: GivenAnswer[];
}

/** Opens what this customer has bought at this shop, after they have looked at another purchase. */
function open(email: string, shop: string, { flags, failures = [] }: Given = {}) {
  const { sandbox, state, answers } = signInAs(email);
  const purchases = findCustomer(sandbox.state, email)?.purchases ?? [];
  const transactionId = purchases.find(({ retailerName }) => retailerName === shop)?.id ?? '';
  const backEnd = answers['other calls'] as (request: object) => Promise<GivenAnswer>;
  const afterFailures = () => {
    const left = [...failures];
    return (request: object) => left.shift() ?? backEnd(request);
  };
  return render(<PaymentDetailsScreen />, {
    sagas: [watchSpendSagas],
    params: { transactionId },
    state: {
      ...state,
      flags: { [BooleanFlag.SNOOZE_ENABLED]: true, ...flags },
      spend: {
        snoozePriorConfig: { snoozeEnabled: true, rcaSigned: true },
        currentTransactionId: 'other',
        transactionDetails: { transaction: makeTransaction({ gpsTransactionId: 'other' }) },
      },
    },
    answers: {
      ...answers,
      [`GET /customer-api/transactiondetail/${transactionId}`]: afterFailures(),
      [`GET /customer-api/v3/loans/${transactionId}/snooze-allowed`]: afterFailures(),
    },
  });
}

/** `texts` has the text that each test id has to show, or null if nothing with this id may be there. */
async function expectShown(texts: Record<string, string | RegExp | null>) {
  expect(await screen.findByTestId('payment-order-id')).toBeVisible();
  for (const [testID, text] of Object.entries(texts)) {
    const shown = screen.queryByTestId(testID);
    if (text === null) expect(shown).toBeNull();
    else expect(shown).toHaveTextContent(text);
  }
}

test.each([
  [
    'amelia@varbo.example',
    'Stridewell',
    {
      'name-retailer': 'Stridewell',
      'payment-transaction-amount': '£96.00',
      'payment-fee': '£1.50',
      'payment-total': '£97.50',
      'payment-remaining-amount': '£18.00',
      'refund-info-text': /^We’ve received £30.00 for your refund/,
      'payment-schedule-3': /3 of 4.*£18.00/,
      'payment-schedule-4': null,
      'partial-refund-transaction': /Return.*-£30.00/,
      'make-payment-button': 'Make a payment',
    },
  ],
  [
    'amelia@varbo.example',
    'Hollybush Market',
    {
      'payment-paid-with-rewards': '-£5.00',
      'payment-total': '£26.75',
      'payment-remaining-amount': null,
      'purchase-covered-by-varbo': /whole payment at checkout/,
      'make-payment-button': null,
      'snooze-button': null,
    },
  ],
  [
    'amelia@varbo.example',
    'Lowfold Audio',
    {
      'refund-info-text': /^Nothing left to pay here! We've refunded £30.00 to your bank/,
      'full-refund-transaction': /-£120.00/,
      'make-payment-button': null,
    },
  ],
  [
    'mina@varbo.example',
    'Skylark Fares',
    { 'refund-info-text': /^As you’ve already paid £60.00, we’ve refunded £20.00 .* and cancelled/ },
  ],
  [
    'mina@varbo.example',
    'Oakhollow',
    { 'refund-info-text': /^As you’ve already paid £96.00, we’ve refunded £24.00 to your bank account\. It/ },
  ],
  [
    'chloe@varbo.example',
    'Alder & Wren',
    { 'purchase-overdue-message': /overdue payment of £21.12/, 'payment-schedule-2': /Missed/ },
  ],
  ['parker@varbo.example', 'Pocketwave', { 'auto-billing-toggle-disabled': 'Auto Billing' }],
])('%s sees the state of the purchase at %s', async (email, shop, texts) => {
  await open(email, shop);
  await expectShown(texts);
});

test('a purchase is shown even if its id is a number and its missing fields are null', async () => {
  const transaction = {
    ...makeTransaction({
      status: TransactionStatus.COMPLETE_PARTIAL_REFUNDED,
      returnAmount: 20,
      owingAmount: 0,
    }),
    gpsTransactionId: 7,
    fee: null,
    credit: null,
    returnDetails: null,
    refundToBankAmount: null,
  };
  await render(<PaymentDetailsScreen />, {
    sagas: [watchSpendSagas],
    params: { transactionId: '7' },
    answers: { 'GET /customer-api/transactiondetail/7': { data: { data: { transaction } } } },
  });
  await expectShown({
    'payment-order-id': '7',
    'payment-fee': null,
    'payment-paid-with-rewards': null,
    'refund-info-text': /£20.00/,
    'make-payment-button': null,
  });
});

test('a purchase that failed to load can be fetched again, and no other one is shown instead', async () => {
  const { user, navigation } = await open('ella@varbo.example', 'Spokeshire', {
    failures: [{ status: 500 }],
  });
  const tryAgain = await screen.findByText('Try again');
  expect(screen.queryByText('Corner Shop')).toBeNull();
  await user.press(tryAgain);
  await expectShown({ 'name-retailer': 'Spokeshire' });
  expect(await screen.findByText('Snooze everything')).toBeVisible();

  const transactionId = screen.getByTestId('payment-order-id').children[0];
  await user.press(screen.getByTestId('payment-help-button'));
  expect(navigation.navigate).toHaveBeenCalledWith(RouteNames.PAYMENT_HELP, { transactionId });
});

test.each([
  ['Copperclasp', 'v2-payment-details-screen-container'],
  ['Fellside Kit', 'payment-details-screen-container'],
  ['Slow Kettle', 'payment-details-screen-container'],
])('with the loan service switched on, the purchase at %s has the page %s', async (shop, testID) => {
  const flags = { [BooleanFlag.LOAN_SERVICE_PAYMENT_DETAILS_PAGE]: true };
  await open('amelia@varbo.example', shop, { flags });
  expect(await screen.findByTestId(testID)).toBeVisible();
});

test('with the loan service switched on, the page stays the same while its purchase is paid off', async () => {
  const flags = { [BooleanFlag.LOAN_SERVICE_PAYMENT_DETAILS_PAGE]: true };
  const { store } = await open('ella@varbo.example', 'Spokeshire', { flags });
  expect(await screen.findByTestId('payment-details-screen-container')).toBeVisible();
  const details = store.getState().spend.transactionDetails;
  if (!details) throw new Error('The purchase came without its details.');
  const transaction = { ...details.transaction, status: TransactionStatus.COMPLETE };
  await act(async () => store.dispatch(fetchTransactionDetails.success({ ...details, transaction })));
  // Only this page has the payment sheet, which tells the customer that the payment has worked.
  expect(screen.getByTestId('payment-details-screen-container')).toBeVisible();
});
