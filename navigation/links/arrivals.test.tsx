import { act } from '@testing-library/react-native';
import { goBack, navigate } from '@/shared/domain/navigation';
import { RouteNames } from '@/shared/domain/routeNames';
import { setActiveRouter } from '@/state/auth/actions';
import { ActiveRouter } from '@/state/auth/types';
import { type Arrival, arrive, see, signedInBefore, startApp } from './testApp';

jest.mock('../lazyScreen');
jest.mock('@/platform/keyStore');

const ACCOUNT = 'TabStack › AccountStack';
const DASHBOARD = 'TabStack › ShopStack › Dashboard';
const RETAILER = 'ECJStack › RetailerAnywhere';
const LOCK = 'PasscodeEnter';
const WELCOME = 'OnboardingStack › WelcomeToVarbo';

/** Where a customer ends up, with which parameters. */
const ARRIVALS: [Arrival, string, object?][] = [
  ['verify_email/abc', 'VerifyEmailScreen', { token: 'abc' }],
  ['retailer/12?utm=mail', RETAILER, { retailerId: '12', navigatedFrom: 'TabStack' }],
  ['retailer_list?vouchers=true&title=Codes', 'RetailerResults', { vouchers: true, title: 'Codes' }],
  ['retailer_list', DASHBOARD],
  ['signup', DASHBOARD],
  ['instore_pay_welcome', 'InstorePayWelcomeScreen'],
  ['yapily', 'OpenBankingConnected'],
  ['onfido', 'OnfidoStack › OnfidoWelcomePage'],
  ['open_banking_credit_increased', 'OpenBankingCreditIncreased'],
  ['credit_limit_builder', 'CreditLimit'],
  ['ecj_education', 'EcjEducation'],
  ['open_banking_connect_account', 'OpenBankingConnectAccount'],
  ['open_banking_credit_not_increased', 'OpenBankingCreditNotIncreased'],
  ['refer', 'ReferAFriend'],
  ['add_debit_card', `${ACCOUNT} › AddDebitCard`],
  ['my_account', `${ACCOUNT} › AccountHome`],
  ['varbo_card_settings', `${ACCOUNT} › VarboCard`],
  ['pay_default', `${ACCOUNT} › VarboUnlockedScreen`],
  ['app_icon', `${ACCOUNT} › ChangeAppIcon`],
  ['help', 'TabStack › HelpStack › Help'],
  ['storefront', DASHBOARD],
  ['purchases/open', 'TabStack › PurchasesStack › PurchasesTabs › AllPurchases', { tabState: 'open' }],
  ['nowhere', DASHBOARD],

  [
    { id: 'open-purchase-page', params: { transactionId: '7' } },
    'TabStack › PurchasesStack › PaymentDetails',
    { transactionId: 7 },
  ],
  [{ id: 'open-my-purchases-page' }, 'TabStack › PurchasesStack › PurchasesTabs › AllPurchases'],
  [{ id: 'open-anywhere-page' }, RETAILER, { isVarboAnywhere: true }],
  [
    { id: 'open-retailer-page', params: { retailerId: 42 } },
    RETAILER,
    { retailerId: 42, isVarboAnywhere: false },
  ],
  [{ id: 'open-storefront-page' }, DASHBOARD],
  [{ id: 'open-refer-page' }, 'ReferAFriend', { initial: false }],
  [{ id: 'handle-idv-success', params: {} }, 'AllDone'],
  [{ id: 'handle-idv-success', params: { hasOutstandingTasks: true } }, `${ACCOUNT} › WhatsLeft`],
  [{ id: 'open-idv-page' }, 'OnfidoStack › OnfidoWelcomePage'],
  [{ id: 'handle-upgrade-account', params: { defaultExposure: 600 } }, DASHBOARD, { newAvailableSpend: 600 }],
  [
    { id: 'handle-no-spend-increase', params: { amountToSpend: 300, shouldTryAgain: true } },
    'OpenBankingCreditNotIncreased',
    { newAvailableSpend: 300, shouldTryAgain: true },
  ],
  [{ id: 'open-open-banking-modal' }, DASHBOARD, { openBanking: true }],
  [{ id: 'open-payment-card-page' }, `${ACCOUNT} › UpdatedCard`],
  [{ id: 'open-varbo-card-page' }, `${ACCOUNT} › VarboCard`],
  [{ id: 'handle-card-expire' }, `${ACCOUNT} › LinkedCard`],
  [{ id: 'handle-idv-purchase-decline' }, 'DeclineNotification', { declineType: 'CompleteIDV' }],
  [
    { id: 'handle-overdue-purchase-decline', params: { overdueInstalmentsCount: 2 } },
    'DeclineNotification',
    { declineType: 'OverdueInstalment', overdueInstalmentsCount: 2 },
  ],
  [{ id: 'open-debit-card-adding-page' }, `${ACCOUNT} › AddDebitCard`],
  [
    { id: 'open-help-centre', params: { articleId: 'fees', videoTitle: 'rewards' } },
    'TabStack › HelpStack › Help',
    { openIntercomArticle: 'fees', openVideo: 'rewards' },
  ],
  [
    { id: 'open-purchase-approval-page', params: { secure3dActionId: 'A1', merchantName: 'Railwren' } },
    'VarboExpressPurchaseApprovalScreen',
    { secure3DActionId: 'A1', merchantName: 'Railwren' },
  ],
];

test.each(ARRIVALS)('%j opens its screen after the unlock, and in the unlocked app', async (...row) => {
  const [arrival, screens, params] = row;
  signedInBefore();
  const app = await startApp();
  await arrive(arrival);
  await see(LOCK);
  expect(app.countRequests()).toBe(0);
  await app.unlock();
  await see(screens, params);

  await act(async () => navigate(RouteNames.TAB_STACK, { screen: RouteNames.SHOP_STACK }));
  await arrive(arrival);
  await see(screens, params);
});

test('a guest gets no further than to sign-up, and nothing is asked on their behalf', async () => {
  const forGuests: Record<string, string> = {
    signup: 'OnboardingStack › Sign_up',
    'verify_email/abc': 'VerifyEmailScreen',
  };
  const app = await startApp();
  await see(WELCOME);
  for (const [arrival] of ARRIVALS) {
    await arrive(arrival);
    await see((typeof arrival === 'string' && forGuests[arrival]) || WELCOME);
    await act(async () => navigate(RouteNames.WELCOME_TO_VARBO));
  }
  expect(app.countRequests()).toBe(0);
});

test('the way back from a purchase or a task leads to the first screen of its tab', async () => {
  signedInBefore();
  const app = await startApp();
  await see(LOCK);
  await app.unlock();
  await arrive({ id: 'open-purchase-page', params: { transactionId: 7 } });
  await arrive({ id: 'open-purchase-page', params: { transactionId: 8 } });
  await see('TabStack › PurchasesStack › PaymentDetails', { transactionId: 8 });
  await act(async () => goBack());
  await see('TabStack › PurchasesStack › PurchasesTabs › AllPurchases');
  await arrive({ id: 'handle-idv-success', params: { hasOutstandingTasks: true } });
  await act(async () => goBack());
  await see(`${ACCOUNT} › AccountHome`);
});

test('a customer who is still signing up hears that their identity is proven', async () => {
  signedInBefore();
  const app = await startApp();
  await see(LOCK);
  await app.unlock();
  await act(async () => app.dispatch(setActiveRouter(ActiveRouter.GUEST)));
  await arrive({ id: 'handle-idv-success', params: {} });
  await see('OnboardingStack › AllDone');
});
