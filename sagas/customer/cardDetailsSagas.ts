import { call, put } from 'typed-redux-saga';
import type { Envelope } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { client, vgsClient } from '@/api/clients';
import { TIME_LIMIT } from '@/api/timeLimit';
import { callConfig } from '@/i18n/callConfig';
import { ddInfo } from '@/services/logging';
import { toast } from '@/shared/device/toast';
import type { DebitCard, RegeneratedCard, VirtualCard } from '@/shared/domain/customerRecords';
import {
  clearDebitCardDetails,
  fetchCustomerDetails,
  fetchDebitCardDetails,
  fetchDebitCardRelinkRequired,
  fetchRegenerateCard,
  fetchVirtualCard,
  postDebitCard,
} from '@/state/customer/actions';
import { asWished, attempt, silently } from '../attempt';
import { bodyOf } from '../bodyOf';
import { messages } from './messages';

/**
 * Wallets need the card's token, which the card only gets once the customer's e-mail address is verified. If the token
 * is missing, the customer's details are fetched, since they say whether the address is verified.
 */
export const handleFetchVirtualCard = attempt(fetchVirtualCard, function* (needsToken) {
  const config = { headers: { 'Cache-Control': 'no-cache' }, ...TIME_LIMIT };
  const { data } = yield* bodyOf(client.get<Envelope<VirtualCard>>(API_URI.CARD.VIRTUAL_CARD, config));
  yield* put(fetchVirtualCard.success(data));
  if (needsToken && !data.publicToken) yield* put(fetchCustomerDetails.start());
});

export const handleFetchRegenerateCard = attempt(fetchRegenerateCard, function* (payload) {
  const { data } = yield* bodyOf(vgsClient.post<Envelope<RegeneratedCard>>(API_URI.CARD.REGENERATE, payload));
  yield* put(fetchRegenerateCard.success(data));
});

export const handleFetchDebitCardDetails = attempt(
  fetchDebitCardDetails,
  function* () {
    const { data } = yield* bodyOf(client.get<Envelope<DebitCard>>(API_URI.CARD.DEBIT_CARD, TIME_LIMIT));
    yield* put(fetchDebitCardDetails.success(data));
  },
  asWished,
);

export const handleFetchDebitCardRelinkRequired = attempt(
  fetchDebitCardRelinkRequired,
  function* () {
    const enrolment = yield* bodyOf(client.get<{ enrolled?: boolean }>(API_URI.CARD.ENROLLED_FOR_3DS));
    yield* put(fetchDebitCardRelinkRequired.success(enrolment));
  },
  silently,
);

/** Tells the customer that their debit card was added, and fetches it. The card has already been saved by then. */
export function* handlePostDebitCard() {
  ddInfo('handlePostDebitCard: Successfully add a card to new user display message');
  toast.success(callConfig.formatMessage(messages.successAdd));
  yield* put(clearDebitCardDetails());
  yield* call(handleFetchDebitCardDetails);
  yield* put(postDebitCard.success());
}
