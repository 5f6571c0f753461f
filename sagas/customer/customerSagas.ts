import { put, select, takeLatest } from 'typed-redux-saga';
import { type Envelope, toApiError } from '@/api/answers';
import { client } from '@/api/clients';
import { ddInfo } from '@/app/services/logging';
import { CountryCode } from '@/shared/domain/country';
import type {
  ActivePurchaseUnlock,
  CustomerDetails,
  CustomerPlan,
  CustomerSpend,
} from '@/shared/domain/customerRecords';
import { safely } from '@/shared/store/safely';
import { setAppCountry } from '@/state/app/actions';
import { appSafeCountrySelector } from '@/state/app/selectors';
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
import { customerSpendResponseHashSelector } from '@/state/customer/selectors';
import { attempt } from '../attempt';
import { bodyOf } from '../bodyOf';
import {
  handleDeactivateAccount,
  handleFetchLimitBuilderInfo,
  handleFetchReferredFriends,
  handleFetchSetCustomerTags,
  handleVerifyToken,
  resendEmailVerification,
} from './accountSagas';
import {
  handleFetchDebitCardDetails,
  handleFetchDebitCardRelinkRequired,
  handleFetchRegenerateCard,
  handleFetchVirtualCard,
  handlePostDebitCard,
} from './cardDetailsSagas';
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
  yield* takeLatest(fetchCustomerSpend.start, safely(handleFetchCustomerSpend));
  yield* takeLatest(fetchCustomerPlan.start, safely(handleFetchCustomerPlan));
  yield* takeLatest(fetchCustomerDetails.start, safely(handleFetchCustomerDetails));
  yield* takeLatest(refreshOutstandingTasks, safely(handleRefreshOustandingTasks));

  yield* takeLatest(fetchVirtualCard.start, safely(handleFetchVirtualCard));
  yield* takeLatest(fetchRegenerateCard.start, safely(handleFetchRegenerateCard));
  yield* takeLatest(fetchDebitCardDetails.start, safely(handleFetchDebitCardDetails));
  yield* takeLatest(fetchDebitCardRelinkRequired.start, safely(handleFetchDebitCardRelinkRequired));
  yield* takeLatest(postDebitCard.start, safely(handlePostDebitCard));

  yield* takeLatest(fetchTransactionHistory.start, safely(handleFetchTransactionHistory));
  yield* takeLatest(fetchTransactionDetail.start, safely(handleFetchTransactionDetail));
  yield* takeLatest(fetchUpcomingTransaction.start, safely(handleFetchUpcomingTransactions));
  yield* takeLatest(fetchUnmatchedRefunds.start, safely(handleFetchUnmatchedRefunds));
  yield* takeLatest(postRefundReturn.start, safely(handlePostRefundReturn));

  yield* takeLatest(postVerifyToken.start, safely(handleVerifyToken));
  yield* takeLatest(postResendEmailVerification.start, safely(resendEmailVerification));
  yield* takeLatest(fetchSetCustomerTags.start, safely(handleFetchSetCustomerTags));
  yield* takeLatest(fetchLimitBuilderInfo.start, safely(handleFetchLimitBuilderInfo));
  yield* takeLatest(fetchReferredFriends.start, safely(handleFetchReferredFriends));
  yield* takeLatest(deactivateAccount.start, safely(handleDeactivateAccount));

  yield* takeLatest(openIntercomChat, safely(handleStartIntercomChat));
  yield* takeLatest(updateIntercomUser.start, safely(handleUpdateIntercomUser));
  yield* takeLatest(searchHelpCenter.start, safely(handleSearchHelpCenter));
}

function* handleFetchCustomerSpend({ payload }: ReturnType<typeof fetchCustomerSpend.start>) {
  yield* handleFetchCustomerSpendWith(payload);
}

type SpentAt = Pick<ActivePurchaseUnlock, 'retailerId' | 'departmentId'>;

/** What may be spent at a retailer, or anywhere. The same answer again leaves the held record alone. */
export const handleFetchCustomerSpendWith = attempt(
  fetchCustomerSpend,
  function* ({ retailerId, departmentId }: SpentAt = {}) {
    const params = { retailerId, departmentId };
    ddInfo('handleFetchCustomerSpend: Fetching customer spend details', params);
    const spend = yield* bodyOf(client.get<CustomerSpend>('/customer-api/v2/spend', { params }));
    const responseHash = digest(spend);
    const isHeld = responseHash === (yield* select(customerSpendResponseHashSelector));
    yield* put(fetchCustomerSpend.success(isHeld ? undefined : { ...spend, responseHash }));
  },
  (error, { retailerId, departmentId } = {}) =>
    toApiError(error, { additionalData: { retailerId, departmentId } }),
);

const handleFetchCustomerPlan = attempt(fetchCustomerPlan, function* () {
  const { data } = yield* bodyOf(client.get<Envelope<CustomerPlan>>('/customer-api/customer-plan'));
  yield* put(fetchCustomerPlan.success(data));
});

/** The app moves to the country where the customer lives. */
export const handleFetchCustomerDetails = attempt(fetchCustomerDetails, function* () {
  const { data } = yield* bodyOf(client.get<Envelope<CustomerDetails>>('/customer-api/customer'));
  yield* put(fetchCustomerDetails.success(data));
  const numericCode = String(data.address?.[0]?.country?.numericCode);
  const home = Object.values(CountryCode).find((code) => code === numericCode);
  if (home && home !== (yield* select(appSafeCountrySelector))) yield* put(setAppCountry(home));
});

function* handleRefreshOustandingTasks() {
  yield* put(fetchCustomerSpend.start());
  yield* put(fetchCustomerPlan.start());
  yield* put(fetchCustomerDetails.start());
}
