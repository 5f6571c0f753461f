import { Platform } from 'react-native';
import { DeviceWalletSDK } from './deviceWallet';
import { answerWallet, setWallets } from './deviceWalletModule';
import type { PushableCard } from './deviceWalletTypes';
import { clearJournal, fail, told } from './journal';

const { paymentService, provisioningService } = DeviceWalletSDK;

const makeCard = (cardToken: string): PushableCard => ({
  cardToken,
  cardSecret: 'once',
  customer: {
    fullName: 'Samuel Jones',
    countryCode: '44',
    phoneNumber: '7700900123',
    addressFirstLine: '4 Lanternmaker Row',
    addressSecondLine: '',
    postalCode: 'BS1 9ZZ',
  },
});
const card = makeCard('card-1');
const payment = { total: 12.5, totalLabel: 'Total', countryCode: 'GB', currencyCode: 'GBP' };

const warn = jest.spyOn(console, 'warn').mockImplementation();
const [onWarn, onError] = [jest.fn(), jest.fn()];
const prepare = () =>
  DeviceWalletSDK.prepare({ applePayMerchantSuffix: 'production' }, { onInfo: jest.fn(), onWarn, onError });

beforeEach(() => {
  clearJournal();
  warn.mockClear();
  onError.mockClear();
  answerWallet(true);
});

test('if the wallets could not be prepared, each operation finds none and the console says why', async () => {
  fail('deviceWallet', 'prepare', new Error('No wallet layer'));
  await prepare();
  expect(onWarn).toHaveBeenCalledWith('No wallet layer');
  expect(await provisioningService.availableWalletServices()).toEqual({
    availableWallets: null,
    defaultWallet: null,
  });
  expect(await provisioningService.getCardPushStatus(card)).toMatchObject({ activeWallet: null });
  expect(await provisioningService.pushCard(card)).toBe(false);
  expect(await paymentService.requestPayment(payment)).toBeNull();
  expect(warn.mock.calls.map(([text]) => text)).toEqual(
    ['availableWalletServices', 'getCardPushStatus', 'pushCard', 'requestPayment'].map(
      (operation) => `DeviceWallet (${operation}) - did not prepare successfully`,
    ),
  );
});

test('a card goes into the active wallet only once, and another card can still be added', async () => {
  await prepare();
  await setWallets('samsung', 'google');
  answerWallet(false);
  expect(await provisioningService.pushCard(card)).toBe(false);
  answerWallet(true);
  expect(await provisioningService.pushCard(card)).toBe(true);
  expect(await provisioningService.pushCard(card)).toBe(false);
  expect(onWarn).toHaveBeenCalledWith('cannot push provided card');
  expect(told('deviceWallet', 'pushCard')).toHaveLength(2);

  const stands = {
    availableWallets: ['samsung', 'google'],
    defaultWallet: 'samsung',
    activeWallet: 'samsung',
  };
  const statusOf = (token: string) => provisioningService.getCardPushStatus(makeCard(token));
  expect(await statusOf('card-1')).toEqual({ ...stands, canPushCard: false, isCardPushed: true });
  expect(await statusOf('card-2')).toEqual({ ...stands, canPushCard: true, isCardPushed: false });
  await setWallets('google');
  expect(await statusOf('card-1')).toMatchObject({ activeWallet: 'google', canPushCard: true });
});

test('a payment gives the wallet’s token, or null if the customer refuses, and a failure is logged', async () => {
  await prepare();
  const answer = await paymentService.requestPayment(payment);
  expect(JSON.parse(answer?.token.paymentData ?? '')).toBeInstanceOf(Object);
  answerWallet(false);
  expect(await paymentService.requestPayment(payment)).toBeNull();

  fail('deviceWallet', 'requestPayment', Object.assign(new Error('Locked'), { code: 'E7' }));
  await expect(paymentService.requestPayment(payment)).rejects.toMatchObject({
    message: 'Locked',
    code: 'E7',
  });
  expect(onError).toHaveBeenCalledWith('Locked');
});

test('on Android the app takes no payment by wallet', async () => {
  await prepare();
  jest.replaceProperty(Platform, 'OS', 'android');
  expect(await paymentService.requestPayment(payment)).toBeNull();
  expect(warn).toHaveBeenCalledWith('DeviceWallet - requestPayment is not supported on Android');
  expect(told('deviceWallet', 'requestPayment')).toEqual([]);
  jest.restoreAllMocks();
});
