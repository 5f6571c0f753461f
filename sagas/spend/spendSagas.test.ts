import { createIntl } from 'react-intl';
import { callConfig } from '@/i18n/callConfig';
import { told } from '@/platform/journal';
import { shopNamed } from '@/sandbox/retailers/catalogue';
import { findCustomer } from '@/sandbox/state';
import { initMixpanel } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { AgreementType, PurchaseUnlockChannel, PurchaseUnlockMethod } from '@/shared/domain/purchase';
import { logOutRequest } from '@/state/auth/actions';
import { fetchCustomerSpend, postRefundReturn } from '@/state/customer/actions';
import {
  fetchHasSignedAnyRca,
  fetchLatestRCAAgreementVersion,
  sendCustomerSignatureDetails,
} from '@/state/spend/agreements/actions';
import { selectRCAAgreementLatestVersion } from '@/state/spend/agreements/selectors';
import {
  acknowledge3DSPurchaseConfirmation,
  fetchPendingPurchaseChallenges,
} from '@/state/spend/approvals/actions';
import { fetchPurchaseProducts } from '@/state/spend/products/actions';
import { fetchTransactionDetails, toggleAutoBilling } from '@/state/spend/purchaseDetails/actions';
import { fetchDeclines } from '@/state/spend/purchasesList/actions';
import { fetchRetailer, setCurrentRetailer } from '@/state/spend/retailer/actions';
import {
  fetchPriorSnoozeConfig,
  fetchSnoozeAllowedMultipleTransactions,
  fetchTransactionSnoozeAllowed,
  postSnoozePayment,
} from '@/state/spend/snooze/actions';
import { fetchAnnualStatements } from '@/state/spend/statements/actions';
import {
  postUnlockRetailer,
  postUnlockVarboAnywhere,
  setPurchaseUnlockChannel,
} from '@/state/spend/unlock/actions';
import type { GivenAnswer, GivenAnswers, SentRequest } from '@/testing/backEndAnswers';
import { signInAs } from '@/testing/sandboxAnswers';
import { startSagas } from '@/testing/startSagas';
import { watchCustomerSagas } from '../customer/customerSagas';
import { watchSpendSagas } from './spendSagas';

type Flags = Partial<Record<BooleanFlag, boolean>>;

/** A customer of the local back end uses the app. */
function openApp(email: string, flags: Flags = {}, changed: GivenAnswers = {}) {
  const { sandbox, state, answers } = signInAs(email);
  const app = startSagas([watchSpendSagas, watchCustomerSagas], {
    state: { ...state, flags },
    answers: { ...answers, ...changed },
  });
  return { ...app, sandbox, spend: () => app.getState().spend };
}

const pause = () => new Promise((resolve) => setTimeout(resolve, 10));

const request = {
  rewardEnabled: false,
  reference: 'a'.repeat(32),
  varboNow: true,
  purchaseUnlockChannel: PurchaseUnlockChannel.ONLINE,
  signatures: [],
};

test('the card is unlocked for a retailer, then for any, and the journey shows what is unlocked', async () => {
  await initMixpanel(undefined, 'token');
  const app = openApp('amelia@varbo.example');
  const { id: retailerId } = shopNamed('Trundle Cases');
  await app.carryOut(fetchRetailer.start({ retailerId }), fetchRetailer);
  const retailerName = app.spend().retailer?.companyName ?? '';
  expect(retailerName).not.toBe('');

  app.dispatch(setCurrentRetailer({ id: retailerId }));
  await app.carryOut(fetchCustomerSpend.start({ retailerId }), fetchCustomerSpend);
  const unlock = postUnlockRetailer.start({ ...request, retailerId, retailerName });
  await app.carryOut(unlock, fetchCustomerSpend);
  expect(app.spend()).toMatchObject({
    unlockRetailPurchase: { redirectUrl: expect.stringContaining('http') },
    purchaseUnlockChannel: PurchaseUnlockChannel.ONLINE,
    purchaseUnlockType: 'RETAILER',
    purchaseUnlockMethod: PurchaseUnlockMethod.NOW,
  });

  app.dispatch(setCurrentRetailer({}));
  await app.carryOut(fetchCustomerSpend.start(), fetchCustomerSpend);
  const channel = PurchaseUnlockChannel.INSTORE;
  const anywhere = { ...request, purchaseUnlockChannel: channel, unlockType: channel } as const;
  await app.carryOut(
    postUnlockVarboAnywhere.start({ ...anywhere, unlockAnywhere: true }),
    fetchCustomerSpend,
  );
  expect(app.spend()).toMatchObject({ purchaseUnlockChannel: channel, purchaseUnlockType: 'ANYWHERE' });

  // The journey closes and opens again. It shows the unlock, although the spend record hasn't changed.
  app.dispatch(setPurchaseUnlockChannel('NONE'));
  await app.carryOut(fetchCustomerSpend.start(), fetchCustomerSpend);
  expect(app.spend()).toMatchObject({ purchaseUnlockChannel: channel, purchaseUnlockMethod: 'NOW' });

  // A spend record that another screen fetches, for no shop, doesn't change the purchase at this shop.
  app.dispatch(setCurrentRetailer({ id: retailerId }));
  app.dispatch(setPurchaseUnlockChannel('NONE'));
  await app.carryOut(fetchCustomerSpend.start(), fetchCustomerSpend);
  expect(app.spend().purchaseUnlockChannel).toBe('NONE');
  const unlocked = told('analytics', 'track').filter(([name]) => name === 'production_app_card_unlocked');
  expect(unlocked).toHaveLength(2);
  expect(unlocked[1]?.[1]).toEqual({ af_currency: 'GBP' });
});

test('a customer who has signed the credit agreement may snooze payments', async () => {
  const app = openApp('chloe@varbo.example', { [BooleanFlag.SNOOZE_ENABLED]: true });
  await app.carryOut(fetchHasSignedAnyRca.start(), fetchHasSignedAnyRca);
  expect(app.spend().customerHasSignedAnyRCA).toBe(false);
  await app.carryOut(fetchLatestRCAAgreementVersion.start(), fetchLatestRCAAgreementVersion);
  const signatureData = {
    agreementType: AgreementType.UK_RCA_INSTORE_FEES,
    agreementVersion: selectRCAAgreementLatestVersion(app.getState()) ?? '',
    signature: 'Chloe Marsh',
    purchaseUnlockId: null,
  };
  await app.carryOut(sendCustomerSignatureDetails.start({ signatureData }), fetchPriorSnoozeConfig);
  expect(app.spend()).toMatchObject({
    customerHasSignedAnyRCA: true,
    snoozePriorConfig: { snoozeEnabled: true, rcaSigned: true },
  });
});

test.each([true, false])('a purchase is snoozed once (`snooze-unlocked-enabled`: %p)', async (isNew) => {
  const app = openApp('ella@varbo.example', {
    [BooleanFlag.SNOOZE_ENABLED]: true,
    [BooleanFlag.SNOOZE_UNLOCKED_ENABLED]: isNew,
  });
  const ask = fetchSnoozeAllowedMultipleTransactions;
  await app.carryOut(ask.start(['1005001', '1005002']), ask);
  const allowed = app.spend().snoozeAllowedTransactions;
  expect(Object.values(allowed).sort()).toEqual([false, true]);
  const open = Object.keys(allowed).find((id) => allowed[id]) ?? '';

  await app.carryOut(fetchTransactionDetails.start({ gpsTransactionId: open }), fetchTransactionDetails);
  const nextPayment = () => app.spend().transactionDetails?.transaction.paymentSchedule?.at(-1)?.paymentDate;
  const before = nextPayment();
  app.actions.length = 0;
  app.dispatch(postSnoozePayment.start({ gpsTransactionId: open, entireLoan: true }));
  await app.until(fetchTransactionDetails.success);
  await app.until(fetchTransactionSnoozeAllowed.success);
  expect(nextPayment()).not.toBe(before);
  expect(app.spend().transactionSnoozeAllowed).toBe(false);
});

test('the data of one purchase or shop is never shown for another', async () => {
  const failure = { status: 500, data: {} };
  const app = openApp(
    'ella@varbo.example',
    { [BooleanFlag.SNOOZE_ENABLED]: true },
    {
      'GET /customer-api/transactiondetail/1005002': failure,
      'GET /customer-api/retailer/8': failure,
      'GET /customer-api/v1/customers/purchases/products': ({ query }) =>
        query.retailerId === '8' ? failure : { data: { products: { debits: null, loans: null } } },
    },
  );
  const [first, second] = ['1005001', '1005002'] as const;
  await app.carryOut(fetchTransactionDetails.start({ gpsTransactionId: first }), fetchTransactionDetails);
  await app.carryOut(
    fetchTransactionSnoozeAllowed.start({ transactionId: first }),
    fetchTransactionSnoozeAllowed,
  );
  expect(app.spend()).toMatchObject({ transactionSnoozeAllowed: true, currentTransactionId: first });

  app.dispatch(fetchTransactionSnoozeAllowed.start({ transactionId: first }));
  app.dispatch(postSnoozePayment.start({ gpsTransactionId: first, entireLoan: false }));
  app.dispatch(fetchTransactionDetails.start({ gpsTransactionId: second }));
  await app.until(postSnoozePayment.success);
  await pause();
  expect(app.spend()).toMatchObject({
    currentTransactionId: second,
    transactionDetails: null,
    transactionSnoozeAllowed: false,
  });

  const { id: retailerId } = shopNamed('Trundle Cases');
  await app.carryOut(fetchRetailer.start({ retailerId }), fetchRetailer);
  await app.carryOut(fetchPurchaseProducts.start({ retailerId }), fetchPurchaseProducts);
  expect(app.spend()).toMatchObject({ retailer: { id: retailerId }, purchaseProducts: { loans: [] } });
  app.dispatch(fetchRetailer.start({ retailerId: 8 }));
  app.dispatch(fetchPurchaseProducts.start({ retailerId: 8 }));
  await app.until(fetchPurchaseProducts.error);
  await app.until(fetchRetailer.error);
  expect(app.spend()).toMatchObject({ retailer: null, purchaseProducts: null, purchaseUnlockProduct: null });
});

test('what costs money or cannot be taken back is sent once, however often it is pressed', async () => {
  const app = openApp('amelia@varbo.example');
  const { purchases, returns } = findCustomer(app.sandbox.state, 'amelia@varbo.example') ?? {};
  returns?.push({ id: 'R1', retailerName: 'Fellside Kit', amount: 2_000, at: new Date().toISOString() });
  const match = { purchaseTransactionId: '1001007', returnTransactionId: 'R1' };
  const snooze = { gpsTransactionId: purchases?.[0]?.id ?? '', entireLoan: true };
  const presses = [
    postSnoozePayment.start(snooze),
    postRefundReturn.start([match]),
    acknowledge3DSPurchaseConfirmation.start({ secure3DActionId: 'A1', approved: true }),
  ];
  for (const press of [...presses, ...presses]) app.dispatch(press);
  for (const { success } of [postSnoozePayment, postRefundReturn, acknowledge3DSPurchaseConfirmation]) {
    await app.until(success);
  }
  await pause();
  expect(app.requests.filter(({ method }) => method === 'POST')).toHaveLength(3);
  expect(app.actions.filter(({ type }) => type.endsWith('_API_ERROR'))).toEqual([]);
  expect(Object.values(app.getState().loading)).not.toContain(true);
});

test('a card purchase no longer waits once the customer has approved it', async () => {
  const app = openApp('amelia@varbo.example');
  await app.carryOut(fetchPendingPurchaseChallenges.start(), fetchPendingPurchaseChallenges);
  const [waiting] = app.spend().purchaseChallenges;
  const decision = { secure3DActionId: waiting?.secure3DActionId ?? '', approved: true };
  await app.carryOut(acknowledge3DSPurchaseConfirmation.start(decision), acknowledge3DSPurchaseConfirmation);
  await app.carryOut(fetchPendingPurchaseChallenges.start(), fetchPendingPurchaseChallenges);
  expect(app.spend().purchaseChallenges).toEqual([]);

  await app.carryOut(fetchDeclines.start(), fetchDeclines);
  await app.carryOut(fetchAnnualStatements.start(), fetchAnnualStatements);
  expect(app.spend().declinedTransactions).not.toEqual([]);
  expect(app.spend().annualStatements).not.toEqual([]);
});

test('auto billing is switched off and on again, and the purchase shows it', async () => {
  const app = openApp('olivia@varbo.example');
  const gpsTransactionId = '1014001';
  const isSkipped = () => app.spend().transactionDetails?.transaction.paymentSchedule?.at(-1)?.skipAutoDeduct;
  const signature = { agreementType: AgreementType.US_CPA, version: '1.0.0' };

  await app.carryOut(fetchTransactionDetails.start({ gpsTransactionId }), fetchTransactionDetails);
  const off = toggleAutoBilling.start({ gpsTransactionId, skipAutoDeduct: true, signature: null });
  await app.carryOut(off, fetchTransactionDetails);
  expect(isSkipped()).toBe(true);
  const on = toggleAutoBilling.start({ gpsTransactionId, skipAutoDeduct: false, signature });
  await app.carryOut(on, fetchTransactionDetails);
  expect(isSkipped()).toBe(false);
});

test.each([
  ['counts if the purchase shows it', true],
  ['fails if the purchase does not show it', false],
])('a change of auto billing whose answer gets lost %s', async (_, isDone) => {
  const { state, answers } = signInAs('olivia@varbo.example');
  const backEnd = answers['other calls'] as (request: SentRequest) => Promise<GivenAnswer>;
  const app = startSagas([watchSpendSagas], {
    state,
    answers: {
      ...answers,
      'PATCH /customer-api/purchases/1014001': async (request) => {
        if (isDone) await backEnd(request);
        return { status: 504 };
      },
    },
  });
  const gpsTransactionId = '1014001';
  await app.carryOut(fetchTransactionDetails.start({ gpsTransactionId }), fetchTransactionDetails);
  app.dispatch(toggleAutoBilling.start({ gpsTransactionId, skipAutoDeduct: true, signature: null }));
  await app.until(isDone ? toggleAutoBilling.success : toggleAutoBilling.error);
  const [instalment] = app.getState().spend.transactionDetails?.transaction.paymentSchedule ?? [];
  expect(instalment?.skipAutoDeduct).toBe(isDone);
});

test('changes of auto billing arrive in their order, and none after the sign-out', async () => {
  const done: unknown[] = [];
  const app = openApp(
    'olivia@varbo.example',
    {},
    {
      'PATCH /customer-api/purchases/1014001': async ({ body }) => {
        await pause();
        done.push(Object(body).skipAutoDeduct);
        return { data: {} };
      },
    },
  );
  for (const skipAutoDeduct of [true, false, true, false]) {
    app.dispatch(toggleAutoBilling.start({ gpsTransactionId: '1014001', skipAutoDeduct, signature: null }));
  }
  while (done.length < 2) await pause();
  expect(done).toEqual([true, false]);
  app.dispatch(logOutRequest());
  for (let turn = 0; turn < 5; turn += 1) await pause();
  expect(app.requests).toHaveLength(3);
});

test('the ways to pay have the app’s own names, not those of the back end', async () => {
  callConfig.intl = createIntl({ locale: 'en' });
  const app = openApp('amelia@varbo.example');
  await app.carryOut(fetchPurchaseProducts.start(), fetchPurchaseProducts);
  expect(app.requests[0]?.query).toEqual({});
  const { debits, loans } = app.spend().purchaseProducts ?? { debits: [], loans: [] };
  expect([...debits, ...loans].map(({ code, name }) => [code, name])).toEqual([
    ['payInOne', 'Pay now'],
    ['payIn4Over6w25dwn', 'Pay over 6 weeks'],
    ['payIn4Over3m25dwn', 'Pay over 3 months'],
  ]);
});
