import { all, call, delay, put, race, select, take } from 'typed-redux-saga';
import { callConfig } from '@/i18n/callConfig';
import { type LiveChatUser, liveChat } from '@/platform/liveChat';
import { ddError } from '@/services/logging';
import { untilSignOut } from '@/session/untilSignOut';
import { getDateAsTimestamp } from '@/shared/domain/calendarDates';
import {
  COUNTRY_CALLING_CODE,
  COUNTRY_NUMERIC_TO_ALPHA_CODE,
  type CountryCode,
} from '@/shared/domain/country';
import type { CustomerDetails } from '@/shared/domain/customerRecords';
import { allIntercomQueuesDisabled } from '@/shared/domain/liveChat';
import { carryOut, type PayloadOf } from '@/shared/store/operations';
import { getRequestSelector } from '@/shared/store/requestState';
import { identifyIntercomUser, initialiseIntercom } from '@/state/app/actions';
import { accountCountrySelector, intercomInitialisedSelector } from '@/state/app/selectors';
import {
  fetchCustomerDetails,
  fetchDebitCardDetails,
  fetchTransactionHistory,
  type openIntercomChat,
  searchHelpCenter,
  updateIntercomUser,
} from '@/state/customer/actions';
import { customerTransactionHistorySelector } from '@/state/customer/purchaseSelectors';
import {
  customerDebitCardSelector,
  customerDetailsSelector,
  customerHasLinkedCardSelector,
  customerIdSelector,
  customerSupportChatAttributesSelector,
} from '@/state/customer/selectors';
import { globalLoaderRequest } from '@/state/globalLoader';
import { offerSupportEmail } from '@/ui/hooks/offerSupportEmail';
import { attempt, silently } from '../attempt';

const FETCH_TIME_LIMIT = 10_000;
const IDENTIFICATION_TIME_LIMIT = 10_000;

const identificationSelector = getRequestSelector(identifyIntercomUser.loadingKey);

/** If the chat can't be opened, the customer is offered support by e-mail. */
export function* handleStartIntercomChat(payload: PayloadOf<typeof openIntercomChat>) {
  try {
    yield* untilSignOut(() => openChat(payload));
  } catch (error) {
    const customerId = yield* select(customerIdSelector);
    const country = yield* select(accountCountrySelector);
    ddError('Intercom open chat', {
      message: 'Failed when trying to open the chat (startChat function)',
      error,
      context: { customerId, country },
    });
    offerSupportEmail(country, callConfig.formatMessage);
  }
}

/** Opens the chat once support can see who the customer is and how they stand. */
function* openChat(attributes: PayloadOf<typeof openIntercomChat>) {
  // This has to come first: the chat learns from the customer's details who they are.
  yield* fetchMissingRecords();
  yield* ensureIdentified();
  const details = yield* select(customerDetailsSelector);
  if (!details) throw new Error('The customer is not known');
  const country = yield* select(accountCountrySelector);
  const supportAttributes = yield* select(customerSupportChatAttributesSelector);
  yield* call(liveChat.updateUser, {
    ...toChatUser(details, country),
    customAttributes: {
      ...supportAttributes,
      app_country: COUNTRY_NUMERIC_TO_ALPHA_CODE[country],
      hasUserCustomAttribute: true,
      ...(attributes ?? allIntercomQueuesDisabled),
    },
  });
  yield* call(liveChat.present);
}

/** Fetches the records that support should see, but doesn't keep the customer waiting beyond the time limit. */
function* fetchMissingRecords() {
  const details = yield* select(customerDetailsSelector);
  const hasLinkedCard = yield* select(customerHasLinkedCardSelector);
  const debitCard = yield* select(customerDebitCardSelector);
  const history = yield* select(customerTransactionHistorySelector);

  const fetches: Generator[] = [];
  if (!isComplete(details)) fetches.push(carryOut(fetchCustomerDetails));
  if (hasLinkedCard && !debitCard) {
    fetches.push(carryOut(fetchDebitCardDetails));
  }
  if (!history) fetches.push(carryOut(fetchTransactionHistory, { page: 1 }));

  if (fetches.length > 0) yield* put(globalLoaderRequest(true));
  try {
    yield* race([all(fetches), delay(FETCH_TIME_LIMIT)]);
  } finally {
    yield* put(globalLoaderRequest(false));
  }
}

function isComplete(details: CustomerDetails | undefined) {
  return details?.firstName && details.lastName && details.contactNumber && details.registrationDate;
}

/** No action says that an identification has failed, hence the time limit. */
function* ensureIdentified() {
  const identification = yield* select(identificationSelector);
  if (identification?.status === 'SUCCESS') return;
  yield* put(initialiseIntercom.start());
  const { identified } = yield* race({
    identified: take(identifyIntercomUser.success),
    notStarted: take(initialiseIntercom.error),
    late: delay(IDENTIFICATION_TIME_LIMIT),
  });
  if (!identified) throw new Error('The chat was not told who the customer is');
}

function toChatUser(details: CustomerDetails, country: CountryCode): LiveChatUser {
  const { firstName, lastName, contactNumber, emailId, registrationDate } = details;
  return {
    name: `${firstName} ${lastName}`,
    phone: contactNumber && `+${COUNTRY_CALLING_CODE[country]}${contactNumber}`,
    email: emailId,
    signedUpAt: registrationDate ? getDateAsTimestamp(new Date(registrationDate)) : undefined,
  };
}

/** Tells support what has just happened. Before the chat has started there is nobody to tell. */
export function* handleUpdateIntercomUser(payload: PayloadOf<typeof updateIntercomUser>) {
  const isStarted = yield* select(intercomInitialisedSelector);
  try {
    if (isStarted) {
      yield* call(liveChat.updateUser, { customAttributes: { hasUserCustomAttribute: true, ...payload } });
    }
    yield* put(updateIntercomUser.success());
  } catch (error) {
    ddError('Intercom user update', {
      message: 'Intercom errored while updating a user',
      error,
      context: { payload, isStarted },
    });
    yield* put(updateIntercomUser.error(silently(error)));
  }
}

export const handleSearchHelpCenter = attempt(
  searchHelpCenter,
  function* (text) {
    yield* put(searchHelpCenter.success(yield* call(liveChat.searchHelpCenter, text)));
  },
  silently,
);
