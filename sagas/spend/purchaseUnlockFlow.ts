import { isAxiosError } from 'axios';
import { all, delay, fork, put, select } from 'typed-redux-saga';
import { type Envelope, toApiError } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { fillPath } from '@/api/fillPath';
import { isUndecided } from '@/api/isUndecided';
import { TIME_LIMIT } from '@/api/timeLimit';
import { mixpanelTimeEvent, mixpanelTrack } from '@/services/analytics';
import { logConversion } from '@/services/logConversion';
import { ddError, ddWarn } from '@/services/logging';
import { CountryCode } from '@/shared/domain/country';
import { PurchaseUnlockChannel, PurchaseUnlockMethod, PurchaseUnlockType } from '@/shared/domain/purchase';
import type { Retailer } from '@/shared/domain/retailerRecords';
import { carryOut, latest, type PayloadOf } from '@/shared/store/operations';
import { appCountrySelector, isAppAwaySelector } from '@/state/app/selectors';
import { fetchCustomerSpend } from '@/state/customer/actions';
import {
  activePurchaseUnlockSelector,
  customerCurrencySelector,
  customerSpendRetailerIdSelector,
  customerUnlockCurrentlyActiveSelector,
} from '@/state/customer/selectors';
import type { RootState } from '@/state/rootState';
import { settingsCardPushActiveWalletSelector } from '@/state/settings/selectors';
import { fetchHasSignedAnyRca, fetchLatestLoanAgreementVersion } from '@/state/spend/agreements/actions';
import { fetchPurchaseProducts } from '@/state/spend/products/actions';
import { fetchRetailer } from '@/state/spend/retailer/actions';
import { currentRetailerSelector } from '@/state/spend/retailer/selectors';
import {
  postUnlockRetailer,
  postUnlockVarboAnywhere,
  setPurchaseUnlockChannel,
  setPurchaseUnlockMethod,
  setPurchaseUnlockType,
} from '@/state/spend/unlock/actions';
import type { PurchaseUnlockRequest, PurchaseUnlockResult, UnlockOrigin } from '@/state/spend/unlock/types';
import { HANDLED_UNLOCK_ERRORS_ARRAY } from '@/state/spend/unlockErrors';
import { attempt } from '../attempt';
import { bodyOf } from '../bodyOf';
import { refusalOf } from '../refusalOf';
import { toPurchaseError } from './toPurchaseError';

const UNLOCKED_EVENT = 'production_app_card_unlocked';

/** How long the shop's page or the wallet may take to cover the app, in milliseconds. */
const TIME_TO_LEAVE = 1000;

export function* purchaseUnlockFlow() {
  yield* latest(fetchRetailer, handleFetchRetailer);
  yield* latest(fetchCustomerSpend.success, handleAutoSelection);
  yield* latest(postUnlockRetailer, handlePostUnlockRetailer);
  yield* latest(postUnlockVarboAnywhere, handlePostUnlockVarboAnywhere);
}

const handleFetchRetailer = attempt(
  fetchRetailer,
  function* ({ retailerId, departmentId }) {
    const path = fillPath(API_URI.RETAILERS.RETAILER, { retailerId });
    const { data } = yield* bodyOf(
      client.get<Envelope<Retailer>>(path, { params: { departmentId }, ...TIME_LIMIT }),
    );
    yield* put(fetchRetailer.success(data));
  },
  (error, { retailerId }) => toApiError(error, { additionalData: { retailerId } }),
);

/**
 * After each fetch of the spend record, the purchase journey is set to what the customer has unlocked, even if that
 * hasn't changed. A record that was fetched for another shop than the journey's doesn't count.
 */
function* handleAutoSelection() {
  const unlock = yield* select(customerUnlockCurrentlyActiveSelector);
  const isElsewhere =
    (yield* select(customerSpendRetailerIdSelector)) !== (yield* select(currentRetailerSelector))?.id;
  if (!unlock || isElsewhere) return;
  const { purchaseUnlockChannel, purchaseUnlockType, withVarboNow } = unlock;
  yield* put(setPurchaseUnlockChannel(purchaseUnlockChannel));
  yield* put(setPurchaseUnlockType(purchaseUnlockType));
  yield* put(setPurchaseUnlockMethod(withVarboNow ? PurchaseUnlockMethod.NOW : PurchaseUnlockMethod.BNPL));
}

const handlePostUnlockRetailer = attempt(
  postUnlockRetailer,
  function* (request) {
    const { retailerId, departmentId } = request;
    const result = yield* unlock(request, 'requested_purchase_unlock', { retailerId, departmentId });
    yield* put(postUnlockRetailer.success(result));
    const currency = yield* select(customerCurrencySelector);
    const report = (failure: object) =>
      ddError('AppsFlyer', { ...failure, context: { event: UNLOCKED_EVENT } });
    logConversion(UNLOCKED_EVENT, report, currency);
  },
  (error, unlockData) => toPurchaseError(error, { unlockData }),
);

const handlePostUnlockVarboAnywhere = attempt(
  postUnlockVarboAnywhere,
  function* (request) {
    const result = yield* unlock(request, 'unlocked_purchase_unlock_anywhere');
    yield* put(postUnlockVarboAnywhere.success(result));
    const currency = yield* select(customerCurrencySelector);
    const report = (failure: object) =>
      ddWarn('AppsFlyer: Failed during logEvent', { ...failure, event: UNLOCKED_EVENT });
    logConversion(UNLOCKED_EVENT, report, currency);
  },
  (error, unlockData) => toPurchaseError(error, { unlockData }),
);

type SpentAt = PayloadOf<typeof fetchCustomerSpend>;

/** Lets the card pay. Analytics learns of each attempt, however it ends. */
function* unlock(
  { isNewECJ, ...request }: PurchaseUnlockRequest & UnlockOrigin,
  event: string,
  spentAt?: SpentAt,
) {
  const isLeaving = isNewECJ && (yield* isPaidOutside(request.purchaseUnlockChannel));
  mixpanelTimeEvent(event);
  try {
    const { data } = yield* bodyOf(
      client.post<Envelope<PurchaseUnlockResult>>(API_URI.SPEND.UNLOCK_PURCHASE, request, TIME_LIMIT),
    );
    if (isLeaving) yield* fork(fetchSpendIfStillHere, spentAt);
    else yield* put(fetchCustomerSpend.start(yield* findCustomer(spentAt)));
    return data;
  } catch (error) {
    if (isUndecided(error) && (yield* isUnlockedAlready(request, spentAt))) return {};
    if (isUnexplained(error)) yield* fetchTerms();
    throw error;
  } finally {
    mixpanelTrack(event, { ...request });
  }
}

/** Customers leave the app to pay, unless they pay in a store and without a wallet. */
function* isPaidOutside(channel: PurchaseUnlockChannel) {
  const wallet = yield* select(settingsCardPushActiveWalletSelector);
  return channel !== PurchaseUnlockChannel.INSTORE || Boolean(wallet);
}

/** Customers who leave the app to pay get the new spend record on their return. Those who haven't left need it now. */
function* fetchSpendIfStillHere(spentAt?: SpentAt) {
  yield* delay(TIME_TO_LEAVE);
  const isAway = yield* select(isAppAwaySelector);
  if (!isAway) yield* put(fetchCustomerSpend.start(yield* findCustomer(spentAt)));
}

/** Tells for which shop to fetch the spend record: if the customer has gone on to another shop, for that one. */
function* findCustomer(spentAt?: SpentAt) {
  const retailerId = yield* select(customerSpendRetailerIdSelector);
  return retailerId === spentAt?.retailerId ? spentAt : { retailerId };
}

/** Whether the back end has refused the unlock for a reason that no screen deals with. */
function isUnexplained(error: unknown) {
  const status = isAxiosError(error) ? error.response?.status : undefined;
  const code = refusalOf(error)?.errorCode ?? '';
  const isRefused = status !== undefined && status !== 401 && !isUndecided(error);
  return isRefused && !HANDLED_UNLOCK_ERRORS_ARRAY.includes(code);
}

/** Fetches the ways to pay and the agreement again: they may have changed since the customer chose and signed. */
function* fetchTerms() {
  const retailerId = yield* select(({ spend }: RootState) => spend.purchaseProductsRetailerId);
  const isUS = (yield* select(appCountrySelector)) === CountryCode.US;
  const agreement = isUS ? fetchLatestLoanAgreementVersion : fetchHasSignedAnyRca;
  yield* all([carryOut(fetchPurchaseProducts, { retailerId }), carryOut(agreement)]);
}

/** Looks up whether the request was carried out after all. It is never sent a second time. */
function* isUnlockedAlready({ purchaseUnlockChannel, varboNow }: PurchaseUnlockRequest, spentAt?: SpentAt) {
  const { isDone } = yield* carryOut(fetchCustomerSpend, yield* findCustomer(spentAt));
  const unlock = yield* select(activePurchaseUnlockSelector);
  if (!isDone || !unlock?.currentlyActive) return false;
  const isForThis = spentAt
    ? unlock.retailerId === spentAt.retailerId
    : unlock.purchaseUnlockType === PurchaseUnlockType.ANYWHERE;
  return (
    isForThis && unlock.purchaseUnlockChannel === purchaseUnlockChannel && unlock.withVarboNow === varboNow
  );
}
