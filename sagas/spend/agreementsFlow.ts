import type { MessageDescriptor } from 'react-intl';
import { put, select } from 'typed-redux-saga';
import { type Envelope, toApiError } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { fillPath } from '@/api/fillPath';
import { isUndecided } from '@/api/isUndecided';
import { runSagaBlobApi } from '@/api/runSagaBlobApi';
import { TIME_LIMIT } from '@/api/timeLimit';
import { callConfig } from '@/i18n/callConfig';
import { commonMessages } from '@/i18n/commonMessages';
import { mixpanelTrack } from '@/services/analytics';
import { getURL, URL_SERVICE_PREFIX } from '@/shared/config/urls';
import { AgreementType, getAgreementTypeUrl } from '@/shared/domain/purchase';
import { carryOut, latest, leading } from '@/shared/store/operations';
import { getRequestSelector } from '@/shared/store/requestState';
import { getEnv } from '@/state/app/environment';
import { accountCountrySelector } from '@/state/app/selectors';
import {
  fetchAgreement,
  fetchHasSignedAnyRca,
  fetchLatestLoanAgreementVersion,
  fetchLatestRCAAgreementVersion,
  fetchRCAAgreement,
  fetchRequiredSignatures,
  fetchUSLoanAgreement,
  sendCustomerSignatureDetails,
} from '@/state/spend/agreements/actions';
import type { AgreementVersion, RequiredSignatures, SignatureData } from '@/state/spend/agreements/types';
import { fetchPriorSnoozeConfig } from '@/state/spend/snooze/actions';
import { attempt } from '../attempt';
import { bodyOf } from '../bodyOf';

const { AGREEMENTS } = API_URI;
const { UK_RCA_INSTORE_FEES, US_LOAN_AGREEMENT } = AgreementType;

export function* agreementsFlow() {
  yield* latest(fetchHasSignedAnyRca, handleFetchHasSignedAnyRca);
  yield* leading(sendCustomerSignatureDetails, handleSendCustomerSignatureDetails);
  yield* latest(fetchRCAAgreement, handleFetchRCAAgreement);
  yield* latest(fetchLatestRCAAgreementVersion, handleFetchLatestRCAAgreementVersion);
  yield* latest(fetchUSLoanAgreement, handleFetchUSLoanAgreement);
  yield* latest(fetchLatestLoanAgreementVersion, handleFetchLatestLoanAgreementVersion);
  yield* latest(fetchRequiredSignatures, handleFetchRequiredSignatures);
  yield* latest(fetchAgreement, handleFetchAgreement);
}

const saying = (message: MessageDescriptor) => (error: unknown) =>
  toApiError(error, { message: callConfig.formatMessage(message) });

const handleFetchHasSignedAnyRca = attempt(fetchHasSignedAnyRca, function* () {
  const path = fillPath(AGREEMENTS.AGREEMENT_SIGNED_ANY, {
    agreementTypeURI: getAgreementTypeUrl(UK_RCA_INSTORE_FEES),
  });
  const answer = yield* bodyOf(client.get<{ signed: boolean }>(path, TIME_LIMIT));
  yield* put(fetchHasSignedAnyRca.success(answer));
});

/** Sends the customer's signature of an agreement. It may allow them to snooze, so that is looked up afterwards. */
const handleSendCustomerSignatureDetails = attempt(
  sendCustomerSignatureDetails,
  function* ({ signatureData }) {
    // If we couldn't find out whether the customer has signed, ask again before they sign a second time.
    const lastLook = yield* select(getRequestSelector(fetchHasSignedAnyRca.loadingKey));
    const isInDoubt = isForCredit(signatureData) && lastLook?.status === 'ERROR';
    const look = isInDoubt ? yield* carryOut(fetchHasSignedAnyRca) : undefined;
    if (look?.isDone === false) {
      yield* put(sendCustomerSignatureDetails.error(look.error));
      return;
    }
    if (!look?.result?.signed) yield* sign(signatureData);
    yield* put(sendCustomerSignatureDetails.success());
    mixpanelTrack('rca_signed');
    yield* put(fetchPriorSnoozeConfig.start());
  },
);

const isForCredit = ({ agreementType }: SignatureData) => agreementType === UK_RCA_INSTORE_FEES;

function* sign(signatureData: SignatureData) {
  try {
    yield* bodyOf(client.put(AGREEMENTS.SEND_SIGNATURE, signatureData, TIME_LIMIT));
  } catch (error) {
    const isUnclear = isUndecided(error);
    if (isUnclear && isForCredit(signatureData)) {
      const { result } = yield* carryOut(fetchHasSignedAnyRca);
      if (result?.signed) return;
    } else if (isUnclear) {
      yield* put(fetchRequiredSignatures.start());
    }
    throw error;
  }
}

/** The back end may send the agreements in the body itself or in its `data`. */
type RequiredSignaturesAnswer = Partial<RequiredSignatures & Envelope<RequiredSignatures>>;

/** The sign-up waits for this answer, hence the time limit. */
const handleFetchRequiredSignatures = attempt(fetchRequiredSignatures, function* () {
  const body = yield* bodyOf(client.get<RequiredSignaturesAnswer>(AGREEMENTS.REQUIRES_SIGNATURE, TIME_LIMIT));
  const answer = body.data ?? body;
  // Null means that there is nothing to sign. If the list is missing, this fails, so that nobody gets in unsigned.
  if (answer.agreements === undefined) throw new Error('The agreements to sign are not known');
  yield* put(fetchRequiredSignatures.success({ ...answer, agreements: answer.agreements ?? [] }));
});

const handleFetchLatestRCAAgreementVersion = attempt(
  fetchLatestRCAAgreementVersion,
  function* () {
    yield* put(fetchLatestRCAAgreementVersion.success(yield* fetchLatestVersion(UK_RCA_INSTORE_FEES)));
  },
  saying(commonMessages.fetchLoanAgreementVersionError),
);

const handleFetchLatestLoanAgreementVersion = attempt(
  fetchLatestLoanAgreementVersion,
  function* () {
    yield* put(fetchLatestLoanAgreementVersion.success(yield* fetchLatestVersion(US_LOAN_AGREEMENT)));
  },
  saying(commonMessages.fetchLoanAgreementVersionError),
);

function* fetchLatestVersion(type: AgreementType) {
  const agreementTypeURL = getAgreementTypeUrl(type);
  const path = fillPath(AGREEMENTS.AGREEMENT_LATEST_VERSION, { agreementTypeURL });
  return yield* bodyOf(client.get<AgreementVersion>(path, TIME_LIMIT));
}

const handleFetchRCAAgreement = attempt(
  fetchRCAAgreement,
  function* (payload) {
    const { purchaseUnlockChannel, varboNow, agreementVersion } = payload;
    const query = `purchaseUnlockChannel=${purchaseUnlockChannel}&varboNow=${varboNow}&agreementVersion=${agreementVersion}`;
    const file = yield* download(`${API_URI.AGREEMENTS.UK_RCA_FILE}?${query}`, 'UK_RCA_AGREEMENTS');
    yield* put(fetchRCAAgreement.success(file));
  },
  saying(commonMessages.fetchRCAAgreementError),
);

const handleFetchUSLoanAgreement = attempt(
  fetchUSLoanAgreement,
  function* ({ purchaseUnlockChannel, varboNow }) {
    const query = `purchaseUnlockChannel=${purchaseUnlockChannel}&varboNow=${varboNow}`;
    const path = `${API_URI.AGREEMENTS.US_LOAN_FILE}?${query}`;
    yield* put(fetchUSLoanAgreement.success(yield* download(path, 'US_LOAN_AGREEMENTS')));
  },
  saying(commonMessages.fetchLoanAgreementVersionError),
);

const handleFetchAgreement = attempt(
  fetchAgreement,
  function* ({ agreementType, url }) {
    yield* put(fetchAgreement.success(yield* download(url, agreementType)));
  },
  saying(commonMessages.fetchRCAAgreementError),
);

/** Gives the path of the saved file. */
function* download(path: string, title: string) {
  const appEnv = yield* getEnv();
  const appCountry = yield* select(accountCountrySelector);
  const origin = getURL({ appEnv, appCountry, service: URL_SERVICE_PREFIX.API });
  const file = yield* runSagaBlobApi(`${origin}${path}`, title, 'pdf');
  if (!file) throw new Error(`${title} could not be downloaded`);
  return file.data;
}
