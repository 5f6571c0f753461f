import { select } from 'typed-redux-saga';
import {
  MixpanelExperiment,
  MixpanelUserProperty,
  mixpanelRegisterUserProperty,
  mixpanelTrack,
} from '@/app/services/analytics';
import { BooleanFlag } from '@/app/services/flags/flagKeys';
import { latest, leading } from '@/shared/store/operations';
import {
  authenticateRequest,
  completeAuthDetails,
  sendAdTrackingData,
  setMixpanelExperiments,
} from '@/state/auth/actions';
import { generateFlagSelector } from '@/state/flags/selectors';
import { sendAdTracking } from './adTracking';
import { authenticate } from './authenticate';
import { handleCompleteAuth } from './completeAuth';

export function* watchAuthSignInSagas() {
  yield* leading(authenticateRequest, authenticate);
  yield* leading(completeAuthDetails, handleCompleteAuth);
  yield* leading(sendAdTrackingData, sendAdTracking);
  yield* latest(setMixpanelExperiments, handleSetMixpanelExperiments);
}

function* handleSetMixpanelExperiments() {
  const isAnywhereOn = yield* select(generateFlagSelector(BooleanFlag.ANYWHERE_STOREFRONT_ENABLED));
  mixpanelRegisterUserProperty(MixpanelUserProperty.StorefrontAnywhereEnabled, isAnywhereOn);
  mixpanelTrack('$experiment_started', {
    'Experiment name': MixpanelExperiment.RemoveAnywhere,
    'Variant name': String(Boolean(isAnywhereOn)),
  });
}
