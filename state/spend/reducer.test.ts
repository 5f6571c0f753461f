import type { UnknownAction } from '@reduxjs/toolkit';
import { fetchHasSignedAnyRca, fetchRCAAgreement } from '@/state/spend/agreements/actions';
import {
  setClearPayNowChallenge,
  setPayNow3dsChallengeResult,
  setPayNowFound,
  setPayNowLoading,
  setPayNowSheet,
  setPayNowTold,
} from '@/state/spend/payNow/actions';
import { type EarlyPayment, SEVERAL_PURCHASES } from '@/state/spend/payNow/types';
import { fetchPurchaseProducts } from '@/state/spend/products/actions';
import { fetchTransactionDetails } from '@/state/spend/purchaseDetails/actions';
import { setPurchasesFilter, setTransactionHistoryPage } from '@/state/spend/purchasesList/actions';
import {
  fetchPriorSnoozeConfig,
  fetchSnoozeAllowedMultipleTransactions,
  fetchTransactionSnoozeAllowed,
  setSnoozeAllowedTransactions,
} from '@/state/spend/snooze/actions';
import { fetchAnnualStatements } from '@/state/spend/statements/actions';
import { clearUnlockStoreData, postUnlockRetailer } from '@/state/spend/unlock/actions';
import { spendReducer } from './reducer';
import type { AnnualStatement } from './statements/types';

const start = spendReducer(undefined, { type: 'start' });
const after = (...actions: UnknownAction[]) => actions.reduce(spendReducer, start);

test('another filter starts the purchases list over, the same one leaves it on its page', () => {
  const onPage3 = [setPurchasesFilter('OPEN'), setTransactionHistoryPage(3)];
  expect(after(...onPage3, setPurchasesFilter('OPEN')).transactionHistoryPage).toBe(3);
  expect(after(...onPage3, setPurchasesFilter('CLOSED'))).toMatchObject({
    purchasesFilter: 'CLOSED',
    transactionHistoryPage: 1,
  });
});

test('annual statements are sorted from the newest to the oldest', () => {
  const statements = ['2022-04-06', '2023-04-06', '2021-04-06'].map((startDate) => ({ startDate }));
  const { annualStatements } = after(fetchAnnualStatements.success(statements as AnnualStatement[]));
  expect(annualStatements?.map(({ startDate }) => startDate)).toEqual([
    '2023-04-06',
    '2022-04-06',
    '2021-04-06',
  ]);
});

test('the purchases that may be snoozed are replaced by an answer that names them, and kept otherwise', () => {
  const held = setSnoozeAllowedTransactions({ a: true });
  const answer = fetchSnoozeAllowedMultipleTransactions.success;
  const named = answer({ purchases: [{ purchaseId: 'b', snoozeAllowed: false }] });
  expect(after(held, named).snoozeAllowedTransactions).toEqual({ b: false });
  expect(after(held, answer({ purchases: [] })).snoozeAllowedTransactions).toEqual({});
  expect(after(held, answer({})).snoozeAllowedTransactions).toEqual({ a: true });
});

test('a purchase whose snooze permission is not known may not be snoozed', () => {
  const allowed = fetchTransactionSnoozeAllowed.success(true);
  expect(after(allowed).transactionSnoozeAllowed).toBe(true);
  expect(after(allowed, fetchTransactionSnoozeAllowed.error()).transactionSnoozeAllowed).toBe(false);
});

test('what the list knows of snoozing a purchase counts as soon as its page opens', () => {
  const known = [
    setSnoozeAllowedTransactions({ a: true, b: false }),
    fetchTransactionSnoozeAllowed.success(true),
  ];
  const open = (gpsTransactionId: string) =>
    after(...known, fetchTransactionDetails.start({ gpsTransactionId })).transactionSnoozeAllowed;
  expect(['a', 'b', 'not in the list'].map(open)).toEqual([true, false, false]);
});

test('the error code of a refused unlock is kept beside the last result until both are cleared', () => {
  const unlocked = postUnlockRetailer.success({ redirectUrl: 'https://shop' });
  const refused = postUnlockRetailer.error({ message: '', errorCode: 'idv-required' });
  const state = after(unlocked, refused);
  expect(state).toMatchObject({
    unlockRetailPurchase: { redirectUrl: 'https://shop' },
    unlockError: 'idv-required',
  });

  const cleared = spendReducer(state, clearUnlockStoreData());
  expect(cleared).toMatchObject({ unlockRetailPurchase: {}, unlockVarboAnywhere: {} });
  expect(cleared.unlockError).toBeUndefined();
});

test('an answer without content changes nothing', () => {
  const config = { snoozeEnabled: true, rcaSigned: true };
  const held = after(
    fetchPriorSnoozeConfig.success(config),
    fetchHasSignedAnyRca.success({ signed: true }),
    fetchRCAAgreement.success('/rca.pdf'),
  );
  const empty = [
    fetchPriorSnoozeConfig.success(undefined),
    fetchHasSignedAnyRca.success(undefined),
    fetchRCAAgreement.success(undefined),
    fetchPurchaseProducts.success(undefined),
  ];
  expect(empty.reduce(spendReducer, held)).toEqual(held);
});

test('each payment keeps its own outcome until the customer has seen it and closes the sheet', () => {
  const [first, second] = ['1001', SEVERAL_PURCHASES].map((subject) => ({
    subject,
    amount: 20,
    currency: 'GBP',
  })) as [EarlyPayment, EarlyPayment];
  const paid = after(
    setPayNowLoading(first),
    setPayNow3dsChallengeResult({ status: 'CREATED' }),
    setPayNowLoading(second),
    // A sheet that closes before the customer has seen an outcome forgets nothing.
    setClearPayNowChallenge(),
    setPayNow3dsChallengeResult(),
  );
  expect(paid.payNowPayments).toEqual({
    '1001': { ...first, outcome: { status: 'CREATED' } },
    [SEVERAL_PURCHASES]: { ...second, outcome: {} },
  });
  // A customer who closes the sheet at the moment when the outcome arrives hasn't seen it.
  const closed = [setPayNowSheet('1001'), setClearPayNowChallenge()].reduce(spendReducer, paid);
  expect(closed.payNowPayments).toEqual(paid.payNowPayments);
  // A payment that the device has remembered doesn't replace an outcome that is known.
  const found = spendReducer(paid, setPayNowFound([{ ...first, outcome: { isUnknown: true } }]));
  expect(found.payNowPayments).toEqual(paid.payNowPayments);
  const seen = [setPayNowTold('1001'), setClearPayNowChallenge()].reduce(spendReducer, paid);
  expect(Object.keys(seen.payNowPayments)).toEqual([SEVERAL_PURCHASES]);
});
