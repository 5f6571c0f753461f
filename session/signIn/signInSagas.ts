import { delay, select } from 'typed-redux-saga';
import {
  MixpanelExperiment,
  MixpanelUserProperty,
  mixpanelRegisterUserProperty,
  mixpanelTrack,
} from '@/services/analytics';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { carryOut, endOf, latest, leading } from '@/shared/store/operations';
import { getRequestSelector } from '@/shared/store/requestState';
import {
  authenticateRequest,
  completeAuthDetails,
  sendAdTrackingData,
  setActiveRouter,
  setMixpanelExperiments,
} from '@/state/auth/actions';
import { authActiveRouterSelector } from '@/state/auth/selectors';
import { ActiveRouter } from '@/state/auth/types';
import { generateFlagSelector } from '@/state/flags/selectors';
import { sendAdTracking } from './adTracking';
import { authenticate } from './authenticate';
import { handleCompleteAuth } from './completeAuth';

export function* watchAuthSignInSagas() {
  yield* leading(authenticateRequest, authenticate);
  yield* leading(completeAuthDetails, handleCompleteAuth);
  yield* leading(sendAdTrackingData, sendAdTracking);
  yield* latest(setMixpanelExperiments, handleSetMixpanelExperiments);
  yield* latest(setActiveRouter, completeLate);
}

/** How long to wait before the next try to complete a session, in milliseconds. */
const PAUSE_BETWEEN_TRIES = 10_000;

/** A new customer may be in the app without a completed session. No shops show then, so the app keeps trying. */
function* completeLate() {
  const status = (yield* select(getRequestSelector(completeAuthDetails.loadingKey)))?.status;
  let isDone = status === 'REQUEST' ? (yield* endOf(completeAuthDetails)).isDone : status !== 'ERROR';
  while (!isDone && (yield* select(authActiveRouterSelector)) === ActiveRouter.APP) {
    ({ isDone } = yield* carryOut(completeAuthDetails, { keepRouter: true, needsPasscode: false }));
    if (!isDone) yield* delay(PAUSE_BETWEEN_TRIES);
  }
}

function* handleSetMixpanelExperiments() {
  const isAnywhereOn = yield* select(generateFlagSelector(BooleanFlag.ANYWHERE_STOREFRONT_ENABLED));
  mixpanelRegisterUserProperty(MixpanelUserProperty.StorefrontAnywhereEnabled, isAnywhereOn);
  mixpanelTrack('$experiment_started', {
    'Experiment name': MixpanelExperiment.RemoveAnywhere,
    'Variant name': String(Boolean(isAnywhereOn)),
  });
}
