import { act, screen } from '@testing-library/react-native';
import { setStringAsync } from 'expo-clipboard';
import { Linking } from 'react-native';
import { DeviceWalletSDK } from '@/platform/deviceWallet';
import { watchCustomerSagas } from '@/sagas/customer/customerSagas';
import { agreementsFlow } from '@/sagas/spend/agreementsFlow';
import { purchaseProductsFlow } from '@/sagas/spend/purchaseProductsFlow';
import { purchaseUnlockFlow } from '@/sagas/spend/purchaseUnlockFlow';
import { SecureActionStore } from '@/session/secureActions';
import { settings } from '@/shared/config/settings';
import { toast } from '@/shared/device/toast';
import { CountryCode } from '@/shared/domain/country';
import type { CustomerPlan, CustomerSpend } from '@/shared/domain/customerRecords';
import { destinations } from '@/shared/navigation/destinations';
import * as navigation from '@/shared/navigation/navigation';
import { setAppState } from '@/state/app/actions';
import { fetchCustomerSpend } from '@/state/customer/actions';
import { SecureAction, type SettingsState } from '@/state/settings/types';
import type { PurchaseProduct } from '@/state/spend/products/types';
import type { SpendState } from '@/state/spend/types';
import type { GivenAnswer, GivenAnswers } from '@/testing/backEndAnswers';
import { makeCustomerDetails, makeRetailer } from '@/testing/fixtures';
import { render } from '@/testing/render';
import { Button } from '@/ui/controls/Button';
import { useRetailerUnlock } from './useRetailerUnlock';

jest.mock('expo-clipboard', () => ({ setStringAsync: jest.fn(async () => true) }));
const navigate = jest.spyOn(navigation, 'navigate').mockImplementation();
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
const openWallet = jest.spyOn(DeviceWalletSDK.provisioningService, 'openWalletApp').mockImplementation();
const tellError = jest.spyOn(toast, 'error').mockImplementation();

const UNLOCK = 'POST /customer-api/unlock-purchase';
const VAULT = 'POST /customer-api/re-generate-card';
const SHOP_PAGE = 'https://shop.example/checkout';
const NUMBER = '5390120000001001';
const virtualCard = { PAN: 'XXXXXXXXXXXX1001', cardExpDate: '10/29', publicToken: 'card-1' };
const wholeCard = { data: { data: { PAN: NUMBER, CVV: '201', cardExpDate: '10/29' } } };

const Enable = (options: Parameters<typeof useRetailerUnlock>[0]) => (
  <Button title="Enable" onPress={useRetailerUnlock(options).unlock} />
);

interface Given {
  isVarboAnywhere?: boolean;
  isNewECJ?: boolean;
  hasVoucher?: boolean;
  country?: CountryCode;
  wallet?: string;
  customerSpend?: Partial<CustomerSpend>;
  customerPlan?: CustomerPlan;
  emailVerificationRequired?: boolean;
  spend?: Partial<SpendState>;
  answer?: GivenAnswers[string];
  vault?: GivenAnswers[string];
  isGuarded?: boolean;
}

async function unlock({
  isVarboAnywhere = false,
  isNewECJ = true,
  hasVoucher,
  country = CountryCode.GB,
  wallet,
  customerSpend,
  customerPlan,
  emailVerificationRequired,
  spend,
  answer = { data: { data: { redirectUrl: SHOP_PAGE } } },
  vault = wholeCard,
  isGuarded = false,
}: Given) {
  jest.clearAllMocks();
  await SecureActionStore.setActionSecure(SecureAction.SHOW_CARD, isGuarded);
  const app = await render(<Enable {...{ isVarboAnywhere, isNewECJ, hasVoucher }} />, {
    sagas: [watchCustomerSagas, purchaseUnlockFlow, purchaseProductsFlow, agreementsFlow],
    state: {
      app: { country },
      settings: { cardPushStatus: { activeWallet: wallet } } as Partial<SettingsState>,
      customer: {
        customerDetails: makeCustomerDetails({ emailVerificationRequired }),
        customerSpend: { hasActivePaymentCard: true, ...customerSpend } as CustomerSpend,
        customerPlan,
        virtualCard,
      },
      spend: { purchaseUnlockChannel: 'ONLINE', purchaseUnlockMethod: 'NOW', ...spend },
      spendPersist: isVarboAnywhere
        ? { currentRetailer: {} }
        : { currentRetailer: { id: 7, departmentId: 2, companyName: 'Corner Shop' } },
    },
    answers: { [UNLOCK]: answer, [VAULT]: vault },
  });
  await app.user.press(screen.getByRole('button', { name: 'Enable' }));
  await act(async () => {});
  return app;
}

test('the back end is told the way to pay and the right shop, even after a look at another shop', async () => {
  const { requests } = await unlock({ spend: { retailer: makeRetailer({ id: 8, companyName: 'Other' }) } });
  expect(requests[0]?.body).toEqual({
    rewardEnabled: false,
    reference: expect.stringMatching(/^[A-Za-z0-9]{32}$/),
    retailerId: 7,
    departmentId: 2,
    retailerName: 'Corner Shop',
    varboNow: true,
    purchaseUnlockChannel: 'ONLINE',
    signatures: [],
  });
});

test('in the US a purchase in instalments is sent with the agreements that were signed for it', async () => {
  const loan = { code: 'payIn4Over6w25dwn' } as PurchaseProduct;
  const { requests } = await unlock({
    isVarboAnywhere: true,
    isNewECJ: false,
    country: CountryCode.US,
    spend: {
      purchaseUnlockMethod: 'BNPL',
      purchaseUnlockType: 'ANYWHERE',
      purchaseUnlockProduct: loan,
      purchaseProducts: { debits: [], loans: [loan] },
      autoBillingToggleEnabled: true,
      loanAgreementAccepted: true,
      latestLoanAgreement: { majorVersion: 3, minorVersion: 1, patchVersion: 0 },
    },
  });
  expect(requests[0]?.body).toEqual({
    rewardEnabled: false,
    reference: expect.any(String),
    unlockAnywhere: true,
    varboNow: false,
    unlockType: 'ONLINE',
    purchaseUnlockChannel: 'ONLINE',
    signatures: [
      { agreementType: 'US_CPA', version: '1.0.0' },
      { agreementType: 'US_LOAN_AGREEMENT', version: '3.1.0' },
    ],
    loanProductCode: 'payIn4Over6w25dwn',
  });
});

const { DEFAULT_SHOP_URL } = settings.app;
const inStore: Partial<SpendState> = { purchaseUnlockChannel: 'INSTORE', purchaseUnlockType: 'ANYWHERE' };

test.each<[string, Given, string | undefined, number]>([
  ["to the shop's page", {}, SHOP_PAGE, 0],
  ['to the default page if the shop has none', { answer: { data: { data: {} } } }, DEFAULT_SHOP_URL, 0],
  ['to the default page with Varbo Anywhere', { isVarboAnywhere: true }, DEFAULT_SHOP_URL, 0],
  ['nowhere with Varbo Anywhere in the older flow', { isVarboAnywhere: true, isNewECJ: false }, undefined, 0],
  ['to the wallet in a store', { isVarboAnywhere: true, spend: inStore, wallet: 'apple' }, undefined, 1],
  ['nowhere in a store without a wallet', { isVarboAnywhere: true, spend: inStore }, undefined, 0],
])('an enabled card leads %s', async (_, given, page, wallets) => {
  await unlock(given);
  expect(openURL.mock.calls).toEqual(page ? [[page]] : []);
  expect(openWallet).toHaveBeenCalledTimes(wallets);
});

describe('the card’s number', () => {
  const unlocked = { unlock: { currentlyActive: true, purchaseUnlockChannel: 'ONLINE' } } as CustomerSpend;
  const copied = () => (setStringAsync as jest.Mock).mock.calls.map(([text]) => text);

  test.each<[string, Given, boolean]>([
    ['is on the clipboard once the shop opens', {}, true],
    ['is not copied in a store', { spend: inStore, wallet: 'apple' }, false],
    ['replaces no copied voucher code', { hasVoucher: true }, false],
    ['is not copied if the device has to check the customer first', { isGuarded: true }, false],
    ['does not keep the customer from the shop if it cannot be fetched', { vault: { status: 500 } }, false],
  ])('%s', async (_, given, isCopied) => {
    let atShop: string[] | undefined;
    const arrive = () => {
      atShop = copied();
    };
    openURL.mockImplementation(async () => arrive());
    openWallet.mockImplementation(arrive);
    const { getState } = await unlock({ isNewECJ: false, ...given });
    expect(atShop).toEqual(isCopied ? [NUMBER] : []);
    expect(getState().spend.copyPurchaseVarboCardDetails).toBe(false);
  });

  test.each<[string, (app: Awaited<ReturnType<typeof unlock>>) => unknown, boolean]>([
    ['opens if the customer stays', ({ dispatch }) => dispatch(fetchCustomerSpend.success(unlocked)), true],
    ['stays closed if they leave the page', ({ leave }) => leave(), false],
    ['stays closed if they leave the app', ({ dispatch }) => dispatch(setAppState('background')), false],
  ])('is waited for, and then the shop %s', async (_, happens, isTaken) => {
    const answer = Promise.withResolvers<GivenAnswer>();
    const app = await unlock({ isNewECJ: false, vault: () => answer.promise });
    expect(openURL).not.toHaveBeenCalled();
    expect(app.getState().spend.copyPurchaseVarboCardDetails).toBe(true);
    await act(async () => happens(app));
    await act(async () => answer.resolve(wholeCard));
    expect(copied()).toEqual(isTaken ? [NUMBER] : []);
    expect(openURL).toHaveBeenCalledTimes(isTaken ? 1 : 0);
  });

  test('holds the customer up for two seconds at most, and is not copied after that', async () => {
    jest.useFakeTimers();
    const answer = Promise.withResolvers<GivenAnswer>();
    await unlock({ isNewECJ: false, vault: () => answer.promise });
    await act(async () => jest.advanceTimersByTimeAsync(2000));
    expect(openURL).toHaveBeenCalledTimes(1);
    await act(async () => answer.resolve(wholeCard));
    expect(copied()).toEqual([]);
    jest.useRealTimers();
  });
});

test.each<[string, Given, string]>([
  ['a debit card', { customerSpend: { hasActivePaymentCard: false } }, 'Add debit card'],
  ['a proof of identity', { customerSpend: { idvRequired: true } }, 'Verify ID'],
])('%s that is missing is asked for before anything is sent', async (_, given, heading) => {
  const { requests } = await unlock(given);
  expect(screen.getByRole('heading', { name: heading })).toBeOnTheScreen();
  expect(requests).toHaveLength(0);
});

test('an e-mail address that is still to be verified leads to the list of tasks', async () => {
  const { requests } = await unlock({ emailVerificationRequired: true });
  expect(navigate.mock.calls).toEqual([destinations.outstandingTasks]);
  expect(requests).toHaveLength(0);
});

const refusal = (errorCode?: string) => ({ status: 400, data: { error: { errorCode } } });

test.each([
  ['customer-account-setup-ongoing', /setting up your account/],
  ['purchase-card-no-active-card-found', 'Card not ready yet'],
  ['idv-required', 'Verifying your ID'],
])('a refusal with the code %s is explained', async (code, text) => {
  const { getState } = await unlock({ answer: refusal(code), customerPlan: { idvRequired: false } });
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(getState().spend.unlockError).toBeUndefined();
  expect(tellError).not.toHaveBeenCalled();
});

test.each([
  ['customer-needs-email-verification', destinations.emailVerification],
  ['customer-not-eligible', ['INELIGIBLE']],
])('a refusal with the code %s opens the screen that deals with it', async (code, target) => {
  await unlock({ answer: refusal(code) });
  expect(navigate.mock.calls).toEqual([target]);
});

test('the older flow shows a general message after any other refusal', async () => {
  await unlock({ answer: refusal('unknown'), isNewECJ: false });
  expect(tellError).toHaveBeenCalledWith('Oops, something went wrong');
});
