import { call, put, select } from 'typed-redux-saga';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { isUndecided } from '@/api/isUndecided';
import { callConfig } from '@/i18n/callConfig';
import { mixpanelTrack } from '@/services/analytics';
import { ddError, ddWarn } from '@/services/logging';
import { toast } from '@/shared/device/toast';
import { currentScreen, navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { carryOut, inTurn, latest, leading } from '@/shared/store/operations';
import {
  cardErrorNavigation,
  clearAddCardError,
  leaveCardForm,
  process3DS2Response,
  processCompleteChallenge,
  saveDebitCard,
  sendAddCardError,
  sendVerifyDevice,
  setCardAddedTimestamp,
  setChallenge,
  setDebitCardSuccessfullyAdded,
} from '@/state/card/actions';
import { addCardErrorSelector, cardChallengeSelector } from '@/state/card/selectors';
import { CARD_FIELDS, type CardSaveRequest } from '@/state/card/types';
import {
  clearDebitCardDetails,
  fetchDebitCardDetails,
  fetchDebitCardRelinkRequired,
  refreshOutstandingTasks,
  updateIntercomUser,
} from '@/state/customer/actions';
import { customerDebitCardSelector, customerHasLinkedCardSelector } from '@/state/customer/selectors';
import { globalLoaderRequest } from '@/state/globalLoader';
import type { ThreeDsPage, ThreeDsResponse } from '@/state/spend/payNow/types';
import { attempt } from '../attempt';
import { bodyOf } from '../bodyOf';
import { messages } from '../customer/messages';
import { isUnclear, REFUSED_FIELD, submitToVault } from '../submitToVault';

/** The names of all analytics events in this file begin with this. */
const SCREEN = 'add_debit_card_details';
const SAVED = 201;
const NO_CHALLENGE = { html: '', url: '', visible: false };

const track = (event: string, properties?: Record<string, unknown>) =>
  mixpanelTrack(`${SCREEN}_${event}`, properties);

/** A notification may have led the customer elsewhere while the card was being saved. */
const isOnForm = () => currentScreen()?.name === RouteNames.ADD_DEBIT_CARD;

/** Links a debit card, or replaces the linked one. Goes on even if the form is closed, to hide the loader. */
const handleSaveDebitCard = attempt(saveDebitCard, function* (request: CardSaveRequest) {
  yield* put(globalLoaderRequest(true));
  const answer = yield* submitToVault({
    path: API_URI.CARD.SAVE,
    record: request,
    fields: CARD_FIELDS,
  });
  if (answer?.status === REFUSED_FIELD) {
    yield* put(globalLoaderRequest(false));
    const { errors } = answer;
    yield* put(
      saveDebitCard.error({ message: '', silent: true, skipLogging: true, additionalData: { errors } }),
    );
    return;
  }
  track('submitted', { domain: 'spend', screen_name: SCREEN, sub_feature: 'add_debit_card' });
  yield* put(saveDebitCard.success());
  yield* put(process3DS2Response(answer as ThreeDsResponse | undefined));
});

/** Handles the bank's answer to a new card, which comes at once or after a check of the device. */
function* handleProcess3DS2Response(answer?: ThreeDsResponse) {
  try {
    yield* hearBank(answer);
  } catch (error) {
    ddError('Update Card Details: error', { message: 'Error processing handleProcess3DS2Response', error });
    track('error', { error: (error as Error).message });
    yield* put(sendAddCardError.start());
    yield* endAttempt();
  }
}

function* hearBank(answer?: ThreeDsResponse) {
  const isSaved = answer === undefined || answer.status === SAVED;
  if (isSaved || (isUnclear(answer.status) && (yield* isLinkedAfterAll()))) {
    track('successful');
    yield* markCardAsAdded();
    yield* endAttempt();
    return;
  }
  if (answer.status === 'PENDING') {
    yield* takeStep(answer.threeDs);
    return;
  }
  if (answer.status === REFUSED_FIELD) {
    track('validation_error');
  } else {
    track('rejected', { errorCode: answer.code });
    ddWarn('Add debit card: rejected', { status: answer.status, errorCode: answer.code });
    yield* put(sendAddCardError.start({ errorCode: answer.code }));
  }
  yield* endAttempt();
}

/** The answer may have got lost. If the back end now has another card than before, the new one is linked. */
function* isLinkedAfterAll() {
  const former = yield* select(customerDebitCardSelector);
  const hadNone = (yield* select(customerHasLinkedCardSelector)) === false;
  if (!former && !hadNone) return false;
  yield* put(clearDebitCardDetails());
  const { result: card } = yield* carryOut(fetchDebitCardDetails);
  return (
    card !== undefined && (card.cardNumber !== former?.cardNumber || card.cardExpDate !== former.cardExpDate)
  );
}

/** Does what the bank asks for before it decides: a check of the device, or a page for the customer. */
function* takeStep({ pageType, htmlData: html, redirectUrl: url, token }: Partial<ThreeDsPage> = {}) {
  if (pageType === 'HTML_HIDDEN' && token) {
    track('fingerprint');
    yield* put(setChallenge({ html, visible: false }));
    yield* put(sendVerifyDevice.start(token));
    return;
  }
  if (pageType === 'HTML' && html) {
    track('challenge_html');
    yield* put(setChallenge({ html, visible: true }));
  }
  if (pageType === 'URL' && url) {
    track('challenge_url');
    yield* put(setChallenge({ url, visible: true }));
  }
  if (isOnForm()) {
    yield* put(globalLoaderRequest(false));
  } else {
    // Only the form can show the bank's question, and the customer has left the form.
    yield* put(sendAddCardError.start());
    yield* endAttempt();
  }
}

const handleVerifyDevice = attempt(sendVerifyDevice, function* (threeDSReference) {
  try {
    const answer = yield* bodyOf(
      client.post<ThreeDsResponse | ''>(API_URI.CARD.VERIFY_DEVICE, { threeDSReference }),
    );
    track('fingerprint_successful');
    yield* put(sendVerifyDevice.success());
    yield* put(process3DS2Response(answer || undefined));
  } catch (error) {
    if (isUndecided(error) && (yield* isLinkedAfterAll())) {
      yield* put(sendVerifyDevice.success());
      yield* put(process3DS2Response());
      return;
    }
    track('fingerprint_error', { error: (error as Error).message });
    yield* put(sendAddCardError.start());
    yield* endAttempt();
    throw error;
  }
});

/** The bank's page reports how its check ended. Once that is known, further reports are ignored. */
function* handleCompleteChallenge({ status }: { status: string }) {
  const { visible } = yield* select(cardChallengeSelector);
  if (!visible) return;
  if (status === 'Success') {
    track('challenge_successful');
    yield* markCardAsAdded();
  } else {
    track('challenge_failed');
    ddWarn('Add debit card: challenge failed', { status });
    yield* put(sendAddCardError.start());
  }
  yield* endAttempt();
}

/** Customers who leave the bank's page may have approved the card there, so the linked card is fetched again. */
function* handleLeaveCardForm() {
  const { visible } = yield* select(cardChallengeSelector);
  if (visible) {
    yield* put(clearDebitCardDetails());
    yield* endAttempt();
  } else {
    yield* put(setChallenge(NO_CHALLENGE));
  }
}

function* markCardAsAdded() {
  yield* put(clearDebitCardDetails());
  yield* put(setCardAddedTimestamp(new Date().toISOString()));
  yield* put(updateIntercomUser.start({ debit_card_added: true }));
  // The form shows that the card was added. A customer who has been led elsewhere meanwhile gets a toast.
  if (isOnForm()) yield* put(setDebitCardSuccessfullyAdded(true));
  else toast.success(callConfig.formatMessage(messages.successAdd));
}

/**
 * Asks the back end which card is linked now, whatever the outcome. If the former card may have been replaced, callers
 * clear it first, so that the app shows none until the answer comes.
 */
function* endAttempt() {
  yield* put(setChallenge(NO_CHALLENGE));
  yield* put(globalLoaderRequest(false));
  yield* put(refreshOutstandingTasks());
  yield* put(fetchDebitCardDetails.start());
  yield* put(fetchDebitCardRelinkRequired.start());
}

function* handleCardError(payload?: { errorCode?: string }) {
  const failures = yield* select(addCardErrorSelector);
  yield* put(sendAddCardError.success(failures + 1));
  yield* put(cardErrorNavigation({ errorCode: payload?.errorCode }));
}

/** The first failure opens the error screen. Later ones open a drawer instead, if the customer is still on the form. */
function* handleCardErrorNavigation({ errorCode }: { errorCode?: string }) {
  if ((yield* select(addCardErrorSelector)) !== 1) {
    if (isOnForm()) return;
    yield* put(clearAddCardError({ addCardError: 1 }));
  }
  yield* call(navigate, RouteNames.ADD_DEBIT_CARD_ERROR, errorCode ? { errorCode } : undefined);
}

export function* watchCardSagas() {
  yield* leading(saveDebitCard, handleSaveDebitCard);
  yield* inTurn(process3DS2Response, handleProcess3DS2Response);
  yield* inTurn(processCompleteChallenge, handleCompleteChallenge);
  yield* inTurn(leaveCardForm, handleLeaveCardForm);
  yield* leading(sendVerifyDevice, handleVerifyDevice);
  yield* latest(sendAddCardError, handleCardError);
  yield* latest(cardErrorNavigation, handleCardErrorNavigation);
}
