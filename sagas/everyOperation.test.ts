import type { UnknownAction } from '@reduxjs/toolkit';
import { Linking } from 'react-native';
import { put } from 'typed-redux-saga';
import { clearAuthHeaders } from '@/api/bearer';
import { biometrics } from '@/platform/biometrics';
import { signInAtBank } from '@/sandbox/banks/linkingRoutes';
import { createSandbox } from '@/sandbox/createSandbox';
import { ONE_TIME_CODE } from '@/sandbox/messages';
import { shopNamed } from '@/sandbox/retailers/catalogue';
import type { SandboxState } from '@/sandbox/state';
import { initMixpanel } from '@/services/analytics';
import { preparePushProvisioning } from '@/services/deviceWallet';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { watchAuthSagas } from '@/session/authSagas';
import { UserSettingType } from '@/shared/domain/account';
import { AgreementType, PurchaseUnlockChannel } from '@/shared/domain/purchase';
import { every } from '@/shared/store/operations';
import { initialiseAppsFlyerLink, initialiseIntercom } from '@/state/app/actions';
import * as card from '@/state/card/actions';
import * as customer from '@/state/customer/actions';
import { openInstallmentsSelector } from '@/state/customer/purchaseSelectors';
import { StoresEnum } from '@/state/customer/types';
import { fetchFeatureFlagsIdentify } from '@/state/flags/actions';
import * as idv from '@/state/idv/actions';
import { fetchStartupData } from '@/state/init';
import * as news from '@/state/news';
import * as openBanking from '@/state/openBanking/actions';
import * as retailer from '@/state/retailer/actions';
import type { RootState } from '@/state/rootState';
import * as settings from '@/state/settings/actions';
import * as signUp from '@/state/signUp/actions';
import * as agreementsActions from '@/state/spend/agreements/actions';
import {
  fetchHasSignedAnyRca,
  fetchLatestLoanAgreementVersion,
  fetchLatestRCAAgreementVersion,
  fetchRCAAgreement,
  fetchUSLoanAgreement,
  sendCustomerSignatureDetails,
} from '@/state/spend/agreements/actions';
import { selectRCAAgreementLatestVersion } from '@/state/spend/agreements/selectors';
import * as approvalsActions from '@/state/spend/approvals/actions';
import {
  acknowledge3DSPurchaseConfirmation,
  fetchPendingPurchaseChallenges,
} from '@/state/spend/approvals/actions';
import * as payNowActions from '@/state/spend/payNow/actions';
import type { PaymentOrder } from '@/state/spend/payNow/types';
import * as productsActions from '@/state/spend/products/actions';
import { fetchPurchaseProducts } from '@/state/spend/products/actions';
import * as detailsActions from '@/state/spend/purchaseDetails/actions';
import {
  fetchPaymentDetailsFromLoanService,
  fetchTransactionDetails,
  toggleAutoBilling,
} from '@/state/spend/purchaseDetails/actions';
import * as purchasesActions from '@/state/spend/purchasesList/actions';
import { fetchDeclines } from '@/state/spend/purchasesList/actions';
import * as shopActions from '@/state/spend/retailer/actions';
import { fetchRetailer } from '@/state/spend/retailer/actions';
import * as snoozeActions from '@/state/spend/snooze/actions';
import {
  fetchPriorSnoozeConfig,
  fetchSnoozeAllowedMultipleTransactions,
  fetchTransactionSnoozeAllowed,
  postSnoozePayment,
} from '@/state/spend/snooze/actions';
import * as statementsActions from '@/state/spend/statements/actions';
import { fetchAnnualStatements } from '@/state/spend/statements/actions';
import * as unlockActions from '@/state/spend/unlock/actions';
import { postUnlockRetailer, postUnlockVarboAnywhere } from '@/state/spend/unlock/actions';
import { typedAddress, typedHome } from '@/testing/fixtures';
import { answerFromSandbox, signInAs } from '@/testing/sandboxAnswers';
import { startSagas } from '@/testing/startSagas';
import { answerVaultFromSandbox, cardRequest, typeCard } from '@/testing/vaultAnswers';
import { watchCardSagas } from './card/cardSagas';
import { watchCustomerSagas } from './customer/customerSagas';
import { watchIdvSagas } from './idv/idvSagas';
import { watchNewsSagas } from './news/newsSagas';
import { watchOpenBankingSagas } from './openBanking/openBankingSagas';
import { watchRetailerSagas } from './retailer/retailerSagas';
import { watchBiometricsSagas } from './settings/biometricsSagas';
import { watchSettingsSagas } from './settings/settingsSagas';
import { watchSignUpSagas } from './signUp/signUpSagas';
import { watchSpendSagas } from './spend/spendSagas';

jest.mock('@/platform/flashMessage');
jest.mock('@/platform/keyStore');
jest.mock('@/platform/documents');

/** Stands in for the operations that the app carries out by itself. Each of them succeeds at once. */
function* startUpAtOnce() {
  const ownWork = [fetchFeatureFlagsIdentify, fetchStartupData, initialiseIntercom, initialiseAppsFlyerLink];
  for (const { start, success } of ownWork) {
    yield* every(start, function* () {
      yield* put(success());
    });
  }
}

const watchers = [
  startUpAtOnce,
  watchAuthSagas,
  watchCardSagas,
  watchCustomerSagas,
  watchIdvSagas,
  watchNewsSagas,
  watchOpenBankingSagas,
  watchRetailerSagas,
  watchBiometricsSagas,
  watchSettingsSagas,
  watchSignUpSagas,
  watchSpendSagas,
];
const flags = { [BooleanFlag.SNOOZE_ENABLED]: true };

/** An action, or a function that makes one from what the earlier steps have left in the store and the back end. */
type Step = UnknownAction | ((app: RootState, backEnd: SandboxState) => UnknownAction);

const retailerId = shopNamed('Trundle Cases').id;
const filters = [{ value: 'lowerFees', checked: true }] as const;
const unlock = { rewardEnabled: false, reference: 'a'.repeat(32), varboNow: true, signatures: [] };
const { ONLINE, INSTORE } = PurchaseUnlockChannel;

const shops: Step[] = [
  retailer.fetchRetailerGroups.start(),
  retailer.fetchInStoreRetailerGroups.start(StoresEnum.INSTORE),
  retailer.fetchDynamicGroups.start(undefined),
  retailer.fetchRetailerCategories.start(),
  ({ retailer: { categories } }) => retailer.fetchCategoryBanners.start(categories[0]?.id ?? 0),
  retailer.fetchRetailers.start({ vouchers: true }),
  retailer.fetchRetailersTotal.start(),
  retailer.fetchFilteredRetailersTotal.start({ filters: [...filters] }),
  customer.setRetailerFilters([...filters]),
  retailer.fetchFilteredRetailers.start({ page: 1 }),
  retailer.fetchSearchRetailers.start('sole'),
  retailer.saveRecentlySearchedRetailer.start({ id: retailerId }),
  retailer.fetchRecommendedSearch.start({ retailerId }),
];

const account: Step[] = [
  customer.fetchCustomerSpend.start(undefined),
  customer.fetchCustomerPlan.start(),
  customer.fetchCustomerDetails.start(),
  customer.fetchLimitBuilderInfo.start(undefined),
  customer.fetchReferredFriends.start({ rowsPerPage: 5, currentPage: 0 }),
  customer.fetchSetCustomerTags.start(['travel']),
  customer.fetchVirtualCard.start(undefined),
  ({ customer: { virtualCard } }) =>
    customer.fetchRegenerateCard.start({ PAN: '', cardExpDate: '', ...virtualCard }),
  customer.fetchDebitCardDetails.start(),
  customer.fetchDebitCardRelinkRequired.start(),
  // This card's bank checks the device first.
  card.saveDebitCard.start(cardRequest),
  card.sendAddCardError.start(),
  customer.postDebitCard.start({ cardUpdateToken: 'token' }),
  customer.updateIntercomUser.start({ debit_card_added: true }),
  customer.searchHelpCenter.start('refund'),
  settings.fetchAllUserSettings.start(),
  settings.fetchUserSetting.start(UserSettingType.AUTO_BILLING_ENABLED),
  settings.updateUserSetting.start({ settingName: UserSettingType.BOOST_ENABLED, value: 'true' }),
  settings.updateMultipleUserSettings.start({
    settingNames: [UserSettingType.ONLINE_PURCHASE_TYPE_DEFAULT, UserSettingType.DEFAULT_PURCHASE_TYPE],
    value: 'BNPL',
  }),
  settings.updateCardPushStatus.start(),
  settings.fetchBiometricsSettings.start(),
  settings.toggleSecureAction.start('login'),
];

const purchases: Step[] = [
  customer.fetchTransactionHistory.start({ page: 1 }),
  customer.fetchTransactionDetail.start(),
  customer.fetchUpcomingTransaction.start(),
  fetchRetailer.start({ retailerId }),
  fetchPurchaseProducts.start({ retailerId }),
  postUnlockRetailer.start({ ...unlock, purchaseUnlockChannel: ONLINE, retailerId, retailerName: '' }),
  postUnlockVarboAnywhere.start({
    ...unlock,
    purchaseUnlockChannel: INSTORE,
    unlockAnywhere: true,
    unlockType: INSTORE,
  }),
  fetchPendingPurchaseChallenges.start(),
  acknowledge3DSPurchaseConfirmation.start({ secure3DActionId: 'A1', approved: true }),
  fetchDeclines.start(),
  fetchAnnualStatements.start(),
  fetchTransactionDetails.start({ gpsTransactionId: '1001001' }),
  fetchPaymentDetailsFromLoanService.start({ gpsTransactionId: '1001001' }),
  fetchPriorSnoozeConfig.start(),
  fetchTransactionSnoozeAllowed.start({ transactionId: '1001001' }),
  fetchSnoozeAllowedMultipleTransactions.start(['1001001', '1001002']),
  postSnoozePayment.start({ gpsTransactionId: '1001001', entireLoan: true }),
  fetchHasSignedAnyRca.start(),
  fetchLatestRCAAgreementVersion.start(),
  (app) =>
    fetchRCAAgreement.start({
      purchaseUnlockChannel: ONLINE,
      varboNow: false,
      agreementVersion: selectRCAAgreementLatestVersion(app) ?? '',
    }),
];

type ToRequest = (ledgerId: string, paymentAmount: string) => PaymentOrder['request'];

/** Pays the instalment that is due first. If the request has `browserInfo`, the customer's bank checks the device. */
const pay = (toRequest: ToRequest): Step[] => [
  customer.fetchTransactionHistory.start({ page: 1 }),
  (app) => {
    const [instalment] = openInstallmentsSelector(app);
    if (!instalment) throw new Error('Nothing is owed');
    const { customerLedgerId, scheduleAmount: amount } = instalment;
    const request = toRequest(customerLedgerId, amount.toFixed(2));
    return payNowActions.payEarly({ subject: '1001001', amount, currency: 'GBP', by: 'card', request });
  },
];

const browserInfo = { IP: '0.0.0.0' };

const payments: Step[] = [
  ...pay((customerLedgerId, paymentAmount) => ({ customerLedgerId, paymentAmount, source: null })),
  ...pay((customerLedgerId, paymentAmount) => ({
    customerLedgerId,
    paymentAmount,
    source: null,
    browserInfo,
  })),
  ...pay((ledgerId, paymentAmount) => ({
    paymentAmount,
    customerLedgers: [{ ledgerId, instalmentsToPay: 1 }],
    browserInfo,
  })),
];

const banks: Step[] = [
  news.postOpenBankingViewed.start(),
  settings.fetchOpenBankingInstitutions.start(),
  settings.fetchOpenBankingAccountAuthRequest.start('harbour-mutual'),
  ({ settings: { openBankingAccountAuth } }) =>
    openBanking.postOpenBankingCallback.start({
      consentToken: openBankingAccountAuth?.authorisationUrl?.split('/').at(-1),
      userUuid: 'user-1001',
    }),
  openBanking.fetchOpenBankingConnectedAccounts.start(),
  openBanking.postOpenBankingReconfirmation.start({ consentId: 'consent-1001-1' }),
  openBanking.putOpenBankingRevokeConsent.start({ consentId: 'consent-1001-2' }),
];

const refunds: Step[] = [
  customer.fetchUnmatchedRefunds.start(),
  ({ customer: { unmatchedRefunds: [refund] = [] } }) =>
    customer.postRefundReturn.start([
      {
        purchaseTransactionId: refund?.matches[0]?.transactionId ?? '',
        returnTransactionId: refund?.transactionId ?? '',
      },
    ]),
];

const inTheUS: Step[] = [
  openBanking.fetchOpenBankingLinkToken.start(),
  ({ openBanking: { openBankingLinkToken } }, backEnd) =>
    openBanking.postOpenBankingToken.start({
      token: signInAtBank(backEnd, openBankingLinkToken, 'harbour-mutual'),
    }),
  fetchLatestLoanAgreementVersion.start(),
  fetchUSLoanAgreement.start({ purchaseUnlockChannel: ONLINE, varboNow: false }),
  toggleAutoBilling.start({ gpsTransactionId: '1014001', skipAutoDeduct: true, signature: null }),
];

const email = 'nora@example.com';
const phone = { contactNumber: '7700900999', email, silent: true };

const newAccount: Step[] = [
  signUp.resetPasswordRequest.start({ email }),
  signUp.registerEmail.start({
    emailId: email,
    password: 'correct horse',
    termsAndConditions: true,
    newsletter: false,
    inviteCode: null,
    uiToken: '',
  }),
  ({ signUp: { customerId } }) =>
    signUp.validatePhone.start({
      customerId,
      customerContact: '7700900123',
      countryCode: '44',
      isResend: false,
      silent: true,
    }),
  ({ signUp: { customerId } }) => signUp.verifyOtp.start({ customerId, otp: ONE_TIME_CODE, silent: true }),
  signUp.findAddressRequest.start({ text: '4 Lanternmaker', origin: 'GB', container: '' }),
  ({ signUp: { address } }) => signUp.retrieveAddressRequest.start({ id: address.find?.items[0]?.id ?? '' }),
  signUp.findAddressByName.start({ text: '4 Lanternmaker' }),
  ({ signUp: { findAddressItems } }) => signUp.getAddressInfo.start(findAddressItems?.[0]?.Id ?? ''),
  signUp.verifyAddressRequest.start(typedAddress),
  ({ signUp: { customerId } }) =>
    signUp.setPersonalDetails({
      address: [typedHome],
      countryCode: '44',
      customerWaitId: customerId,
      dob: '1992-04-12',
      firstName: 'Nora',
      lastName: 'Lund',
    }),
  signUp.sendSocialSecurityNumber.start(),
  ({ signUp: { personalDetails } }) => signUp.sendPersonalDetails.start(personalDetails as never),
  ({ signUp: { agreements } }) =>
    sendCustomerSignatureDetails.start({
      signatureData: {
        agreementType: AgreementType.UK_RCA_INSTORE_FEES,
        agreementVersion: agreements?.agreements[0]?.agreementVersion ?? '',
        signature: 'Nora Lund',
        purchaseUnlockId: null,
      },
    }),
  signUp.beforeOnboarding.start(),
  customer.postResendEmailVerification.start(),
  (_, { messages }) =>
    customer.postVerifyToken.start({ token: messages.at(-1)?.link?.split('/').at(-1) ?? '' }),
  customer.fetchCustomerDetails.start(),
  idv.fetchApplicantId.start(),
  idv.fetchCheckApplicant.start({ document: { front: { id: 'document-1' } } }),
  settings.fetchCustomerPermissions.start({ emailId: email }),
  settings.updatePersonalDetails.start({ preferredName: 'Nor' }),
  settings.editValidatePhone.start({ ...phone, isResend: false }),
  settings.editVerifyOtp.start({ ...phone, otp: ONE_TIME_CODE }),
  customer.deactivateAccount.start(),
];

function startAsNobody() {
  const sandbox = createSandbox({ now: () => new Date() });
  return { sandbox, state: {}, answers: answerFromSandbox(sandbox) };
}

const done = new Set<string>();

beforeAll(async () => {
  await initMixpanel(undefined, 'token');
  preparePushProvisioning();
  jest.spyOn(Linking, 'openURL').mockImplementation(async () => {});
  jest.spyOn(biometrics, 'hasHardware').mockResolvedValue(true);
  jest.spyOn(biometrics, 'supportedTypes').mockResolvedValue([]);
  jest.spyOn(biometrics, 'authenticate').mockResolvedValue({ success: true });
});
afterEach(clearAuthHeaders);

test.each([
  [
    'a customer',
    () => signInAs('amelia@varbo.example'),
    [...shops, ...account, ...purchases, ...payments, ...banks],
  ],
  ['a customer with refunds to match', () => signInAs('rosa@varbo.example'), refunds],
  ['a customer in the US', () => signInAs('olivia@varbo.example'), inTheUS],
  ['somebody new', startAsNobody, newAccount],
])('%s can carry out everything against the local back end', async (_, start, steps) => {
  const { sandbox, state, answers } = start();
  answerVaultFromSandbox(sandbox);
  const takeCardAway = typeCard('4111111111111137');
  const app = startSagas(watchers, { state: { ...state, flags }, answers });
  for (const step of steps) {
    app.dispatch(typeof step === 'function' ? step(app.getState(), sandbox.state) : step);
    await untilIdle(app);
  }
  app.stop();
  takeCardAway();

  const { loading } = app.getState();
  for (const key of Object.keys(loading)) done.add(key);
  expect(app.actions.filter(({ type }) => type.endsWith('_API_ERROR'))).toEqual([]);
  expect(Object.keys(loading).filter((key) => loading[key])).toEqual([]);
});

test('every operation of the app is among those carried out above', () => {
  const purchasing = [
    agreementsActions,
    approvalsActions,
    productsActions,
    detailsActions,
    payNowActions,
    purchasesActions,
    shopActions,
    snoozeActions,
    statementsActions,
    unlockActions,
  ];
  const actions = [retailer, card, customer, settings, openBanking, idv, news, signUp, ...purchasing];
  const keys = actions
    .flatMap((area) => Object.values<object>(area))
    .flatMap((action) => ('loadingKey' in action ? [action.loadingKey] : []));
  expect(keys.filter((key) => !done.has(String(key)))).toEqual([]);
});

/** Waits until no operation is loading any more, for a limited time. The test then finds one that never ended. */
async function untilIdle({ getState }: ReturnType<typeof startSagas>) {
  for (let turn = 0; turn < 100 && Object.values(getState().loading).includes(true); turn += 1) {
    await new Promise((resolve) => setTimeout(resolve));
  }
}
