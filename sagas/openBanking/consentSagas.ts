import { call, delay, put, race, select, take } from 'typed-redux-saga';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { openLink } from '@/shared/device/openLink';
import { setAppState } from '@/state/app/actions';
import { postOpenBankingReconfirmation, putOpenBankingRevokeConsent } from '@/state/openBanking/actions';
import { OpenBankingConsentStatus, OpenBankingDeleteConsentStatus } from '@/state/openBanking/types';
import { openBankingStateSelector } from '@/state/rootState';
import { attempt } from '../attempt';
import { bodyOf } from '../bodyOf';
import { refetch } from './refetch';

const { OPEN_BANKING } = API_URI;

/** Some banks only renew a consent after they have asked the customer on a page of their own. */
export const handlePostOpenBankingReconfirmation = attempt(
  postOpenBankingReconfirmation,
  function* (consent) {
    const before = yield* daysLeft(consent.consentId);
    const { body, failure } = yield* outcomeOf(
      client.post<{ authorisationUrl?: string; expirationDays?: number }>(
        OPEN_BANKING.RECONFIRMATION,
        consent,
      ),
    );
    if (body?.authorisationUrl) yield* visitBank(body.authorisationUrl);
    const isFetched = yield* refetch();
    if (failure && (yield* daysLeft(consent.consentId)) <= before) throw failure;
    const expirationDays = isFetched ? undefined : body?.expirationDays;
    yield* put(postOpenBankingReconfirmation.success({ ...consent, expirationDays }));
  },
);

export const handlePutOpenBankingRevokeConsent = attempt(putOpenBankingRevokeConsent, function* (consent) {
  const { body, failure } = yield* outcomeOf(
    client.put<{ deleteConsentStatus?: OpenBankingDeleteConsentStatus }>(
      OPEN_BANKING.REVOKE_CONSENT,
      consent,
    ),
  );
  const isFetched = yield* refetch();
  const isRefused =
    failure !== undefined || body?.deleteConsentStatus === OpenBankingDeleteConsentStatus.FAILED;
  if (isRefused && (yield* findActive(consent.consentId)))
    throw failure ?? new Error('The consent was not revoked');
  const deleteConsentStatus = isFetched ? undefined : body?.deleteConsentStatus;
  yield* put(putOpenBankingRevokeConsent.success({ ...consent, deleteConsentStatus }));
});

/** Gives a failure back instead of throwing it: if the answer got lost, the accounts tell what has happened. */
function* outcomeOf<Body>(request: Parameters<typeof bodyOf<Body>>[0]) {
  try {
    return { body: yield* bodyOf(request) };
  } catch (failure) {
    return { failure };
  }
}

function* findActive(consentId: string) {
  const { connectedAccounts } = yield* select(openBankingStateSelector);
  return connectedAccounts?.active.find(
    (account) => account.consentId === consentId && account.status === OpenBankingConsentStatus.ACTIVE,
  );
}

function* daysLeft(consentId: string) {
  return (yield* findActive(consentId))?.expirationDays ?? 0;
}

/** How long to wait for the app to go to the background. It never does if the bank's page opens beside it. */
const LONGEST_DEPARTURE = 5_000;

/** Opens the bank's page and waits until the customer is back. If they never left the app, it waits a few seconds. */
function* visitBank(address: string) {
  const { left } = yield* race({ left: become('background'), stayed: call(openBeside, address) });
  if (left) yield* become('active');
}

/** The wait only starts once the page is open: in a browser, the customer may first be asked whether to open it. */
function* openBeside(address: string) {
  yield* call(openLink, address);
  yield* delay(LONGEST_DEPARTURE);
}

const become = (state: string) =>
  take((action: { type: string }) => setAppState.match(action) && action.payload === state);
