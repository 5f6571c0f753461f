import { act } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import { AppState, type AppStateStatus, Linking } from 'react-native';
import { agreementsFlow } from '@/sagas/spend/agreementsFlow';
import { purchaseProductsFlow } from '@/sagas/spend/purchaseProductsFlow';
import { purchaseUnlockFlow } from '@/sagas/spend/purchaseUnlockFlow';
import { toast } from '@/shared/device/toast';
import type { CustomerSpend } from '@/shared/domain/customerRecords';
import type { Voucher } from '@/shared/domain/retailerRecords';
import type { SpendState } from '@/state/spend/types';
import type { GivenAnswers } from '@/testing/backEndAnswers';
import { makeCustomerDetails } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { RetailerInterstitial } from './RetailerInterstitial';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));
jest.spyOn(toast, 'error').mockImplementation();
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
const addListener = jest.spyOn(AppState, 'addEventListener');

const UNLOCK = 'POST /customer-api/unlock-purchase';
const NUMBER = '5390120000001001';
const SHOP_PAGE = 'https://shop.example/checkout';
const withFee = { code: 'payInOne', fees: { online: 2.5, instore: 0 } } as never;

interface Given {
  voucher?: Voucher | null;
  hasDebitCard?: boolean;
  spend?: Partial<SpendState>;
  answer?: GivenAnswers[string];
}

async function open({
  voucher = { id: 1, code: 'CORNER10', description: '10% off' },
  hasDebitCard = true,
  spend,
  answer = { data: { data: { redirectUrl: SHOP_PAGE } } },
}: Given = {}) {
  const app = await render(<RetailerInterstitial />, {
    sagas: [purchaseUnlockFlow, purchaseProductsFlow, agreementsFlow],
    params: { voucher },
    state: {
      app: { country: '826' },
      customer: {
        customerDetails: makeCustomerDetails(),
        customerSpend: { hasActivePaymentCard: hasDebitCard } as CustomerSpend,
        virtualCard: { PAN: 'XXXXXXXXXXXX1001', cardExpDate: '10/29', publicToken: 'card-1' },
      },
      spend: { purchaseUnlockChannel: 'ONLINE', purchaseUnlockMethod: 'NOW', ...spend },
      spendPersist: { currentRetailer: { id: 7 } },
    },
    answers: {
      [UNLOCK]: answer,
      'POST /customer-api/re-generate-card': {
        data: { data: { PAN: NUMBER, CVV: '201', cardExpDate: '10/29' } },
      },
    },
  });
  return { ...app, isClosed: () => app.navigation.dispatch.mock.calls.length > 0 };
}

const wait = (seconds: number) => act(async () => jest.advanceTimersByTimeAsync(1000 * seconds));
const become = (state: AppStateStatus) =>
  act(async () => {
    for (const [, listener] of addListener.mock.calls) listener(state);
  });

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('the code is copied, then the card is enabled once, the shop opens, and the screen closes', async () => {
  const { requests, isClosed } = await open();
  expect(setStringAsync).toHaveBeenCalledWith('CORNER10', { android: { isSensitive: false } });
  await wait(2.9);
  expect(requests).toHaveLength(0);
  await wait(0.2);
  expect(requests).toHaveLength(1);
  expect(openURL).toHaveBeenCalledWith(SHOP_PAGE);
  expect(isClosed()).toBe(false);
  await wait(1);
  expect(isClosed()).toBe(true);
  await wait(10);
  expect(requests).toHaveLength(1);
});

test('without a voucher the card is enabled at once, and its number is copied for the shop', async () => {
  await open({ voucher: null });
  await wait(0);
  expect((setStringAsync as jest.Mock).mock.calls).toEqual([[NUMBER, { android: { isSensitive: true } }]]);
  expect(openURL).toHaveBeenCalledWith(SHOP_PAGE);
});

test.each<[string, (app: Awaited<ReturnType<typeof open>>) => Promise<unknown>]>([
  ['goes elsewhere in the app', ({ leave }) => leave()],
  ['goes to another app', () => become('background')],
])('the card is not enabled for a customer who %s before that begins', async (_, goAway) => {
  const app = await open();
  await wait(2);
  await goAway(app);
  expect(app.isClosed()).toBe(true);
  await app.unmount();
  await wait(10);
  expect(app.requests).toHaveLength(0);
});

test.each<[string, Given]>([
  ['a refusal', { answer: { status: 400, data: {} } }],
  ['a request to add a debit card first', { hasDebitCard: false }],
])('the loading screen closes after %s', async (_, given) => {
  const { isClosed } = await open(given);
  await wait(3);
  await wait(0.1);
  expect(isClosed()).toBe(true);
  expect(openURL).not.toHaveBeenCalled();
});

test.each([
  [true, 1],
  [false, 0],
])('if there is a fee, the agreement has to be signed first; signed: %s', async (isSigned, count) => {
  const { navigation, requests, isClosed } = await open({
    spend: { purchaseUnlockProduct: withFee, purchaseProducts: { debits: [withFee], loans: [] } },
  });
  await wait(3);
  const [route, { runWhenDone }, options] = navigation.navigate.mock.calls[0];
  // `pop: false` opens a new page, even if another purchase has left its agreement open.
  expect([route, options]).toEqual(['RCAAgreementTerms', { pop: false }]);

  navigation.isFocused.mockReturnValue(false);
  await become('background');
  expect(isClosed()).toBe(false);
  navigation.isFocused.mockReturnValue(true);
  await act(async () => runWhenDone(isSigned));
  await wait(1);
  expect(requests).toHaveLength(count);
  expect(isClosed()).toBe(true);
});
