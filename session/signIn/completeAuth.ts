import { call, put, select } from 'typed-redux-saga';
import { type Envelope, ensureOk, toApiError } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { runSagaApi } from '@/api/runSagaApi';
import { TIME_LIMIT } from '@/api/timeLimit';
import { mixpanelIdentify } from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { ddDebug, ddInitUser } from '@/services/logging';
import { onesignalIdentify } from '@/services/pushIdentity';
import { smartlookIdentify } from '@/services/sessionRecording';
import { openLink } from '@/shared/device/openLink';
import { toast } from '@/shared/device/toast';
import { navigateSafelyFromDeepLink } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import type { PayloadOf } from '@/shared/store/operations';
import { initialiseAppsFlyerLink, initialiseIntercom } from '@/state/app/actions';
import { accountCountrySelector } from '@/state/app/selectors';
import {
  completeAuthDetails,
  setActiveRouter,
  setAppReady,
  setMixpanelExperiments,
} from '@/state/auth/actions';
import { ActiveRouter, type CustomerDetailAnswer } from '@/state/auth/types';
import { fetchFeatureFlagsIdentify } from '@/state/flags/actions';
import { generateFlagSelector } from '@/state/flags/selectors';
import { globalLoaderRequest } from '@/state/globalLoader';
import { fetchStartupData } from '@/state/init';
import {
  coldStartNotificationSelector,
  notificationOpened,
  setColdStartNotification,
} from '@/state/notification';
import {
  fetchAllUserSettings,
  fetchDevicePaymentStatusRequest,
  updateCardPushStatus,
} from '@/state/settings/actions';
import { setArkoseToken } from '@/state/signUp/actions';
import { waitForLDIdentify } from '../flagWaits';
import { sceneChange } from '../sceneChange';
import { takeLaunchLink } from '../secureEntries';
import { stayAtLock } from '../sessionSteps';
import { SIGNED_OUT, untilNextStart } from '../untilSignOut';

type Wishes = PayloadOf<typeof completeAuthDetails>;

/** Opens the app once there is a session, whether it comes from a sign-in, a sign-up or a renewal. */
export function* handleCompleteAuth(payload: PayloadOf<typeof completeAuthDetails>) {
  try {
    const isEnded = yield* untilNextStart(() => completeSession(payload));
    if (isEnded) yield* put(completeAuthDetails.error(SIGNED_OUT));
  } catch (error) {
    const isToldAtLock = yield* stayAtLock();
    yield* put(completeAuthDetails.error(toApiError(error, isToldAtLock ? { silent: true } : {})));
  }
  yield* put(setArkoseToken(''));
  yield* put(setAppReady(true));
  yield* put(globalLoaderRequest(false));
}

function* completeSession(wishes: Wishes) {
  const isPasscodeOn = yield* select(generateFlagSelector(BooleanFlag.PASSCODE));
  const request = client.get<Envelope<CustomerDetailAnswer>>(API_URI.CUSTOMER.DETAIL, TIME_LIMIT);
  const details = ensureOk(yield* runSagaApi(request)).data.data;
  // `completeAuthDetails.success` has this customer's flags fetched. The fetch is marked as started first: otherwise
  // `waitForLDIdentify` might find an earlier customer's fetch, which has ended, and not wait.
  yield* put(fetchFeatureFlagsIdentify.start());
  yield* put(completeAuthDetails.success(details));

  yield* startServices(details);
  yield* put(setAppReady(true));
  yield* waitForLDIdentify();
  yield* identifyToAnalytics(details);

  yield* openApp(wishes, isPasscodeOn);
  yield* put(initialiseIntercom.start());
  yield* put(initialiseAppsFlyerLink.start());
  yield* followColdStart();
}

function* startServices(details: CustomerDetailAnswer) {
  ddInitUser({ customerId: details.formattedCustomerId }, yield* select(accountCountrySelector));
  yield* put(fetchStartupData.start());
  yield* call(onesignalIdentify, { email: details.customer.emailId, response: details });
  yield* put(fetchDevicePaymentStatusRequest());
  yield* put(updateCardPushStatus.start());
  yield* put(fetchAllUserSettings.start());
}

function* identifyToAnalytics({ formattedCustomerId, tracking }: CustomerDetailAnswer) {
  const id = formattedCustomerId ?? tracking?.vid;
  if (id) {
    mixpanelIdentify(id, yield* select(accountCountrySelector));
    smartlookIdentify(id);
  }
  yield* put(setMixpanelExperiments());
}

function* openApp(
  { keepRouter = false, needsPasscode = false }: Partial<Wishes> = {},
  isPasscodeOn?: boolean,
) {
  // A toast about a code or a passcode means nothing to a customer who is in.
  if (!keepRouter) toast.hide();
  if (needsPasscode && isPasscodeOn) {
    yield* put(setActiveRouter(ActiveRouter.APP));
    yield* sceneChange();
    navigateSafelyFromDeepLink(RouteNames.PASSCODE_CREATE_MODAL);
  } else if (!keepRouter) {
    yield* put(setActiveRouter(ActiveRouter.APP));
  }
}

/** Opens the notification and the link with which the customer started the app. */
function* followColdStart() {
  const notification = yield* select(coldStartNotificationSelector);
  if (notification) {
    ddDebug('OneSignal: notificationFromColdStart is present, dispatching');
    yield* put(notificationOpened(notification));
    yield* put(setColdStartNotification(null));
  }
  yield* call(openLink, yield* takeLaunchLink());
}
