import { call, put } from 'typed-redux-saga';
import type { Envelope } from '@/api/answers';
import { client, vgsClient } from '@/api/clients';
import { ddInfo } from '@/app/services/logging';
import { callConfig } from '@/i18n/callConfig';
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
import { attempt, silently } from '../attempt';
import { bodyOf } from '../bodyOf';
import { messages } from './messages';

/** A wallet takes no card without a token. The details tell whether the e-mail is still to be verified. */
export const handleFetchVirtualCard = attempt(fetchVirtualCard, function* (needsToken) {
  const headers = { 'Cache-Control': 'no-cache' };
  const { data } = yield* bodyOf(
    client.get<Envelope<VirtualCard>>('/customer-api/virtualcarddetail', { headers }),
  );
  yield* put(fetchVirtualCard.success(data));
  if (needsToken && !data.publicToken) yield* put(fetchCustomerDetails.start());
});

export const handleFetchRegenerateCard = attempt(fetchRegenerateCard, function* (payload) {
  const { data } = yield* bodyOf(
    vgsClient.post<Envelope<RegeneratedCard>>('/customer-api/re-generate-card', payload),
  );
  yield* put(fetchRegenerateCard.success(data));
});

export const handleFetchDebitCardDetails = attempt(fetchDebitCardDetails, function* () {
  const { data } = yield* bodyOf(client.get<Envelope<DebitCard>>('/customer-api/card-detail'));
  yield* put(fetchDebitCardDetails.success(data));
});

export const handleFetchDebitCardRelinkRequired = attempt(
  fetchDebitCardRelinkRequired,
  function* () {
    const enrolment = yield* bodyOf(client.get<{ enrolled?: boolean }>('/customer-api/cards/3ds/enrolled'));
    yield* put(fetchDebitCardRelinkRequired.success(enrolment));
  },
  silently,
);

/** The card itself has been saved before. */
export function* handlePostDebitCard() {
  ddInfo('handlePostDebitCard: Successfully add a card to new user display message');
  toast.success(callConfig.formatMessage(messages.successAdd));
  yield* put(clearDebitCardDetails());
  yield* call(handleFetchDebitCardDetails);
  yield* put(postDebitCard.success());
}
