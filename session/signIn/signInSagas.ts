import { select, takeLatest, takeLeading } from 'typed-redux-saga';
import {
  MixpanelExperiment,
  MixpanelUserProperty,
  mixpanelRegisterUserProperty,
  mixpanelTrack,
} from '@/app/services/analytics';
import { BooleanFlag } from '@/app/services/flags/flagKeys';
import { safely } from '@/shared/store/safely';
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
  yield* takeLeading(authenticateRequest.start, safely(authenticate));
  yield* takeLeading(completeAuthDetails.start, safely(handleCompleteAuth));
  yield* takeLeading(sendAdTrackingData.start, safely(sendAdTracking));
  yield* takeLatest(setMixpanelExperiments, safely(handleSetMixpanelExperiments));
}

function* handleSetMixpanelExperiments() {
  const isAnywhereOn = yield* select(generateFlagSelector(BooleanFlag.ANYWHERE_STOREFRONT_ENABLED));
  mixpanelRegisterUserProperty(MixpanelUserProperty.StorefrontAnywhereEnabled, isAnywhereOn);
  mixpanelTrack('$experiment_started', {
    'Experiment name': MixpanelExperiment.RemoveAnywhere,
    'Variant name': String(Boolean(isAnywhereOn)),
  });
}
