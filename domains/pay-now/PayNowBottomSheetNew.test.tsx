import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Button } from 'react-native';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { CountryCode } from '@/shared/domain/country';
import * as navigation from '@/shared/navigation/navigation';
import {
  fetchDebitCardDetails,
  fetchDebitCardRelinkRequired,
  fetchTransactionHistory,
} from '@/state/customer/actions';
import type { HistoryList } from '@/state/customer/types';
import { payEarly, setPayNowModalOpened } from '@/state/spend/payNow/actions';
import { SEVERAL_PURCHASES } from '@/state/spend/payNow/types';
import { PurchaseFilter } from '@/state/spend/purchasesList/types';
import { render } from '@/testing/render';
import { useBottomSheetModalBehaviour } from '@/ui/overlays/useBottomSheetModalBehaviour';
import { PayNowBottomSheetNew } from './PayNowBottomSheetNew';

jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('@/platform/ipAddress', () => ({ getIpAddress: async () => '10.0.0.7' }));
const navigate = jest.spyOn(navigation, 'navigate').mockImplementation();

const order = {
  amount: 95.37,
  currency: 'GBP',
  customerLedgers: [{ ledgerId: 'L7', instalmentsToPay: 2 }],
};

const page = { page: 1, countryCode: CountryCode.GB, responseHash: '' };
const CARD = fetchDebitCardDetails.success(undefined);
const FETCHED = fetchTransactionHistory.success(page);
const FETCHED_LIST = fetchTransactionHistory.success({ ...page, filter: PurchaseFilter.ALL });

function Host() {
  const { sheetModalRef, handleOpen, handleClose } = useBottomSheetModalBehaviour();
  return (
    <>
      <Button title="Open" onPress={handleOpen} />
      <PayNowBottomSheetNew ref={sheetModalRef} order={order} onOpen={handleOpen} onClose={handleClose} />
    </>
  );
}

/** Opens the sheet with everything that a payment needs, except the latest figures. */
async function open({ enrolled }: { enrolled: boolean }) {
  const app = await render(<Host />, {
    state: {
      flags: { [BooleanFlag.PAYMENT_SERVICE_3DS_PAY_NOW_MOBILE]: true },
      // In this sheet customers can pay even if they still have to prove their identity.
      customer: { customerPlan: { idvRequired: true } },
    },
  });
  const collected = { data: JSON.stringify({ process: 'browserInfo', browserInfo: { Language: 'en-GB' } }) };
  await act(async () => {
    fireEvent(screen.getByLabelText('Browser information', { includeHiddenElements: true }), 'message', {
      nativeEvent: collected,
    });
  });
  await app.user.press(screen.getByText('Open'));
  await act(async () => app.dispatch(fetchDebitCardRelinkRequired.success({ enrolled })));
  await act(async () => app.dispatch(CARD));
  return app;
}

const confirm = () => screen.getByRole('button', { name: 'Confirm' });

/** Waits until a press counts: the sheet slides in under a finger that may tap twice. */
const settle = () => waitFor(() => expect(confirm()).toBeEnabled());

test('"Confirm" waits for the latest figures, and sends one payment for the sum that is shown', async () => {
  const { user, actions, dispatch } = await open({ enrolled: true });
  expect(confirm()).toBeDisabled();
  await act(async () => dispatch(FETCHED));
  expect(confirm()).toBeDisabled();
  await settle();
  expect(screen.getByText('Make a payment of £95.37')).toBeVisible();
  await user.press(confirm());
  const { amount, currency, customerLedgers } = order;
  const browserInfo = { Language: 'en-GB', IP: '10.0.0.7' };
  expect(actions.filter(payEarly.match).map(({ payload }) => payload)).toEqual([
    {
      subject: SEVERAL_PURCHASES,
      amount,
      currency,
      by: 'card',
      request: { paymentAmount: '95.37', customerLedgers, browserInfo },
    },
  ]);
});

test('the sheet goes by its own list of purchases, and asks for it again once another one has come', async () => {
  const { actions, dispatch } = await open({ enrolled: true });
  const fail = (list: HistoryList) =>
    act(async () => dispatch(fetchTransactionHistory.error({ message: '', additionalData: { list } })));
  await act(async () => dispatch(FETCHED));
  await settle();
  await fail('purchasesList');
  expect(confirm()).toBeEnabled();

  await fail('transactionHistory');
  expect(screen.getByRole('button', { name: 'Try again' })).toBeVisible();
  await act(() => new Promise((resolve) => setTimeout(resolve, 600)));
  actions.length = 0;
  await act(async () => dispatch(FETCHED_LIST));
  expect(actions).toContainEqual(fetchTransactionHistory.start({ page: 1, silent: true }));
  await act(async () => dispatch(FETCHED));
  await act(async () => dispatch(CARD));
  // "Confirm" comes up where "Try again" was, so a tap may still be meant for that.
  expect(confirm()).toBeDisabled();
  await settle();

  // The same if the failure has shown only for a moment.
  await fail('transactionHistory');
  await act(async () => dispatch(FETCHED));
  await act(async () => dispatch(CARD));
  expect(confirm()).toBeDisabled();
  await settle();
});

test('a card that has to be linked again is linked first', async () => {
  const { user, actions, dispatch } = await open({ enrolled: false });
  await act(async () => dispatch(FETCHED));
  await settle();
  await user.press(confirm());
  expect(JSON.stringify(navigate.mock.calls)).toContain('AddDebitCard');
  expect(actions).toContainEqual(setPayNowModalOpened(SEVERAL_PURCHASES));
  expect(actions.some(payEarly.match)).toBe(false);
});
