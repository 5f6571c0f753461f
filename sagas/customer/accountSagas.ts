import { isAxiosError } from 'axios';
import { delay, put, race, select, take } from 'typed-redux-saga';
import { toApiError } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { fillPath } from '@/api/fillPath';
import { isUndecided } from '@/api/isUndecided';
import { callConfig } from '@/i18n/callConfig';
import { mixpanelTrack } from '@/services/analytics';
import { toast } from '@/shared/device/toast';
import type { LimitBuilder } from '@/shared/domain/customerRecords';
import { goBack, navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { carryOut } from '@/shared/store/operations';
import { logOutRequest } from '@/state/auth/actions';
import {
  deactivateAccount,
  fetchCustomerDetails,
  fetchLimitBuilderInfo,
  fetchReferredFriends,
  fetchSetCustomerTags,
  postResendEmailVerification,
  postVerifyToken,
} from '@/state/customer/actions';
import {
  customerLimitBuilderSelector,
  customerMayBeClosedSelector,
  referredFriendsSelector,
} from '@/state/customer/selectors';
import type { ReferredFriendsPage } from '@/state/customer/types';
import { cleanupRetailerGroups, fetchRetailerGroups } from '@/state/retailer/actions';
import { attempt, silently } from '../attempt';
import { bodyOf } from '../bodyOf';
import { refusalOf } from '../refusalOf';
import { rememberScreen } from '../rememberScreen';
import { messages } from './messages';

/** Long enough to read that the account is closed. */
const FAREWELL_TIME = 4000;
const FIRST_PAGE = 0;
const EMAIL_IS_VERIFIED = 'customer-email-already-verified';

/** Saves the customer's tags. The storefront's online tab depends on them, so it is fetched again. */
export const handleFetchSetCustomerTags = attempt(fetchSetCustomerTags, function* (tags) {
  yield* bodyOf(client.post(API_URI.CUSTOMER.TAGS, { tags }));
  yield* put(fetchSetCustomerTags.success(tags));
  yield* put(cleanupRetailerGroups());
  yield* put(fetchRetailerGroups.start());
});

export const handleVerifyToken = attempt(postVerifyToken, function* ({ token }) {
  try {
    yield* bodyOf(client.post(fillPath(API_URI.REGISTRATION.VERIFY_TOKEN, { token })));
    // Also ends a fetch that is under way, which may still say that the address isn't verified.
    yield* put(fetchCustomerDetails.start());
  } catch (error) {
    // The address may already be verified, for example if the answer to an earlier try got lost.
    const { result } = yield* carryOut(fetchCustomerDetails);
    if (result?.emailVerificationRequired !== false) throw error;
  }
  yield* put(postVerifyToken.success());
  // The list of tasks, which opens meanwhile, has a button where toasts usually stand.
  toast.success(callConfig.formatMessage(messages.verificationSucceeded), undefined, { aboveButton: true });
});

export const resendEmailVerification = attempt(
  postResendEmailVerification,
  function* () {
    const isStillThere = rememberScreen();
    try {
      yield* bodyOf(client.post(API_URI.CUSTOMER.RESEND_VERIFICATION_EMAIL));
    } catch (error) {
      if (isVerifiedAlready(error)) {
        yield* put(fetchCustomerDetails.start());
        if (isStillThere()) goBack();
      }
      throw error;
    }
    yield* put(postResendEmailVerification.success());
    toast.success(callConfig.formatMessage(messages.verificationEmailSent));
  },
  (error) => {
    const { verificationEmailVerifiedError, verificationEmailGenericError } = messages;
    const message = isVerifiedAlready(error) ? verificationEmailVerifiedError : verificationEmailGenericError;
    return toApiError(error, { message: callConfig.formatMessage(message) });
  },
);

const isVerifiedAlready = (error: unknown) => refusalOf(error)?.errorCode === EMAIL_IS_VERIFIED;

/**
 * If the answer gets lost, the request is sent again, at once or when the customer next tries. A 401 then means that
 * the account is closed, since it has no session any more.
 */
function* closeAccount(mayBeClosed: boolean): Generator {
  try {
    yield* bodyOf(client.get(API_URI.CUSTOMER.DELETE));
  } catch (error) {
    if (mayBeClosed && isAxiosError(error) && error.response?.status === 401) {
      toast.success(callConfig.formatMessage(messages.accountClosed));
    } else if (!mayBeClosed && isUndecided(error)) {
      yield* closeAccount(true);
    } else {
      throw error;
    }
  }
}

export const handleDeactivateAccount = attempt(
  deactivateAccount,
  function* () {
    yield* closeAccount(yield* select(customerMayBeClosedSelector));
    yield* put(deactivateAccount.success());
    navigate(RouteNames.DEACTIVATE_ACCOUNT, { screen: RouteNames.DEACTIVATE_ACCOUNT_SECOND_PAGE });
    mixpanelTrack('deactivate_account_success');
  },
  (error) => {
    const failure = toApiError(error, { additionalData: { mayBeClosed: isUndecided(error) } });
    const { name, stack } = error as Error;
    mixpanelTrack('deactivate_account_error', { name, message: failure.message, stack });
    return failure;
  },
);

/** Signs the customer out after the farewell, unless they do it before: the next customer must not be signed out. */
export function* leaveClosedAccount() {
  const { isRead } = yield* race({ isRead: delay(FAREWELL_TIME), signedOut: take(logOutRequest) });
  if (isRead) yield* put(logOutRequest());
}

/** Also stores how much the figures have grown since the last fetch. A fetch at start-up keeps the stored growth. */
export const handleFetchLimitBuilderInfo = attempt(
  fetchLimitBuilderInfo,
  function* (payload) {
    const info = yield* bodyOf(client.get<LimitBuilder>(API_URI.CUSTOMER.LIMIT_BUILDER));
    const held = yield* select(customerLimitBuilderSelector);
    const isStart = payload?.startup;
    const limits = info.limits && {
      ...info.limits,
      delta: isStart ? held?.limits?.delta : growth(held?.limits?.current, info.limits.current),
    };
    const summary = info.summary && {
      ...info.summary,
      onTimeDelta: isStart ? held?.summary?.onTimeDelta : growth(held?.summary?.onTime, info.summary.onTime),
    };
    yield* put(fetchLimitBuilderInfo.success({ ...info, limits, summary }));
  },
  silently,
);

function growth(before = 0, now = before) {
  return before ? now - before : 0;
}

/** The first page is fetched anew for each visit. A later one is not fetched twice in a row. */
export const handleFetchReferredFriends = attempt(
  fetchReferredFriends,
  function* ({ rowsPerPage, currentPage }) {
    const { pageInfo } = yield* select(referredFriendsSelector);
    if (currentPage > FIRST_PAGE && currentPage === pageInfo.currentPage) {
      yield* put(fetchReferredFriends.success());
      return;
    }
    const params = { limit: rowsPerPage, page: currentPage };
    const page = yield* bodyOf(client.get<ReferredFriendsPage>(API_URI.CUSTOMER.GET_REFEREES, { params }));
    yield* put(fetchReferredFriends.success(page));
  },
  silently,
);
