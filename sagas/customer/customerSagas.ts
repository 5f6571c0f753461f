import { put, select } from 'typed-redux-saga';
import { type Envelope, toApiError } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { TIME_LIMIT } from '@/api/timeLimit';
import { ddInfo } from '@/services/logging';
import type { CustomerPlan, CustomerSpend } from '@/shared/domain/customerRecords';
import { PurchaseUnlockType } from '@/shared/domain/purchase';
import type { Retailer } from '@/shared/domain/retailerRecords';
import { latest, latestOfEach, leading } from '@/shared/store/operations';
import { authTokenSelector } from '@/state/auth/selectors';
import {
  deactivateAccount,
  fetchCustomerDetails,
  fetchCustomerPlan,
  fetchCustomerSpend,
  fetchDebitCardDetails,
  fetchDebitCardRelinkRequired,
  fetchLimitBuilderInfo,
  fetchReferredFriends,
  fetchRegenerateCard,
  fetchSetCustomerTags,
  fetchTransactionDetail,
  fetchTransactionHistory,
  fetchUnmatchedRefunds,
  fetchUpcomingTransaction,
  fetchVirtualCard,
  openIntercomChat,
  postDebitCard,
  postRefundReturn,
  postResendEmailVerification,
  postVerifyToken,
  refreshOutstandingTasks,
  searchHelpCenter,
  updateIntercomUser,
} from '@/state/customer/actions';
import { listOf } from '@/state/customer/purchaseHistory';
import { customerSpendResponseHashSelector } from '@/state/customer/selectors';
import { asWished, attempt } from '../attempt';
import { bodyOf } from '../bodyOf';
import {
  handleDeactivateAccount,
  handleFetchLimitBuilderInfo,
  handleFetchReferredFriends,
  handleFetchSetCustomerTags,
  handleVerifyToken,
  leaveClosedAccount,
  resendEmailVerification,
} from './accountSagas';
import {
  handleFetchDebitCardDetails,
  handleFetchDebitCardRelinkRequired,
  handleFetchRegenerateCard,
  handleFetchVirtualCard,
  handlePostDebitCard,
} from './cardDetailsSagas';
import { goWhereSpent, handleFetchCustomerDetails } from './customerDetailsSaga';
import { digest } from './digest';
import { handleSearchHelpCenter, handleStartIntercomChat, handleUpdateIntercomUser } from './liveChatSagas';
import {
  handleFetchTransactionDetail,
  handleFetchTransactionHistory,
  handleFetchUnmatchedRefunds,
  handleFetchUpcomingTransactions,
  handlePostRefundReturn,
} from './purchaseSagas';

export function* watchCustomerSagas() {
  yield* latest(fetchCustomerSpend, handleFetchCustomerSpend);
  yield* latest(fetchCustomerPlan, handleFetchCustomerPlan);
  yield* latest(fetchCustomerDetails, handleFetchCustomerDetails);
  yield* latest(refreshOutstandingTasks, handleRefreshOustandingTasks);

  yield* latest(fetchVirtualCard, handleFetchVirtualCard);
  yield* latest(fetchRegenerateCard, handleFetchRegenerateCard);
  yield* latest(fetchDebitCardDetails, handleFetchDebitCardDetails);
  yield* latest(fetchDebitCardRelinkRequired, handleFetchDebitCardRelinkRequired);
  yield* latest(postDebitCard, handlePostDebitCard);

  yield* latestOfEach(fetchTransactionHistory, listOf, handleFetchTransactionHistory);
  yield* latest(fetchTransactionDetail, handleFetchTransactionDetail);
  yield* latest(fetchUpcomingTransaction, handleFetchUpcomingTransactions);
  yield* latest(fetchUnmatchedRefunds, handleFetchUnmatchedRefunds);
  yield* leading(postRefundReturn, handlePostRefundReturn);

  yield* latest(postVerifyToken, handleVerifyToken);
  yield* latest(postResendEmailVerification, resendEmailVerification);
  yield* latest(fetchSetCustomerTags, handleFetchSetCustomerTags);
  yield* latest(fetchLimitBuilderInfo, handleFetchLimitBuilderInfo);
  yield* latest(fetchReferredFriends, handleFetchReferredFriends);
  yield* leading(deactivateAccount, handleDeactivateAccount);
  yield* latest(deactivateAccount.success, leaveClosedAccount);

  yield* latest(openIntercomChat, handleStartIntercomChat);
  yield* latest(updateIntercomUser, handleUpdateIntercomUser);
  yield* latest(searchHelpCenter, handleSearchHelpCenter);
}

/** What may be spent at a retailer, or anywhere. If the answer is the same as before, the stored record stays. */
export const handleFetchCustomerSpend = attempt(
  fetchCustomerSpend,
  function* (spentAt) {
    const params = { retailerId: spentAt?.retailerId, departmentId: spentAt?.departmentId };
    ddInfo('handleFetchCustomerSpend: Fetching customer spend details', params);
    const spend = readSpend(
      yield* bodyOf(client.get<CustomerSpend>(API_URI.SPEND.FETCH_SPEND, { params, ...TIME_LIMIT })),
    );
    const responseHash = digest(spend);
    const isHeld = responseHash === (yield* select(customerSpendResponseHashSelector));
    const unlock = isUnlockedElsewhere(spend, spentAt?.retailerId) ? null : spend.unlock;
    yield* put(fetchCustomerSpend.success(isHeld ? undefined : { ...spend, unlock, responseHash }));
    yield* goWhereSpent(spend.currency);
  },
  (error, spentAt) => toApiError(error, { additionalData: { ...spentAt } }),
);

/** The ids of the unlocked shop and its department may come as texts. Everywhere else they are numbers. */
function readSpend(spend: CustomerSpend): CustomerSpend {
  const { activePurchaseUnlock: unlock } = spend;
  if (!unlock) return spend;
  const read = (id?: number) => id && Number(id);
  const ids = { retailerId: read(unlock.retailerId), departmentId: read(unlock.departmentId) };
  return { ...spend, activePurchaseUnlock: { ...unlock, ...ids } };
}

/** The record of one shop can carry the unlock of another, which doesn't enable the card at this one. */
function isUnlockedElsewhere({ activePurchaseUnlock }: CustomerSpend, retailerId?: Retailer['id']) {
  if (!activePurchaseUnlock) return false;
  const isAnywhere = activePurchaseUnlock.purchaseUnlockType === PurchaseUnlockType.ANYWHERE;
  return retailerId !== (isAnywhere ? undefined : activePurchaseUnlock.retailerId);
}

const handleFetchCustomerPlan = attempt(
  fetchCustomerPlan,
  function* () {
    const { data } = yield* bodyOf(client.get<Envelope<CustomerPlan>>(API_URI.CUSTOMER.PLAN, TIME_LIMIT));
    yield* put(fetchCustomerPlan.success(data));
  },
  asWished,
);

function* handleRefreshOustandingTasks() {
  // Somebody who is signed out can get here too, by the link that verifies their e-mail address.
  if (!(yield* select(authTokenSelector))) return;
  yield* put(fetchCustomerSpend.start());
  yield* put(fetchCustomerPlan.start());
  yield* put(fetchCustomerDetails.start());
}
