import { call, put } from 'typed-redux-saga';
import { SecureActionStore } from '@/session/secureActions';
import { latest } from '@/shared/store/operations';
import { fetchBiometricsSettings, toggleSecureAction } from '@/state/settings/actions';
import { attempt, silently } from '../attempt';

export function* watchBiometricsSagas() {
  yield* latest(fetchBiometricsSettings, handleFetchBiometricsSettings);
  yield* latest(toggleSecureAction, handleToggleSecureAction);
}

const handleFetchBiometricsSettings = attempt(
  fetchBiometricsSettings,
  function* () {
    const secureActions = yield* call(SecureActionStore.getSecureActions);
    const isAvailable = yield* call(SecureActionStore.hasHardware);
    const [type] = yield* call(SecureActionStore.getAuthenticationType);
    yield* put(fetchBiometricsSettings.success({ isResolved: true, isAvailable, type, secureActions }));
  },
  silently,
);

/** To switch an action's biometric check on or off, the customer first has to pass it. */
const handleToggleSecureAction = attempt(
  toggleSecureAction,
  function* (action) {
    yield* call(SecureActionStore.authenticate);
    const isSecured = yield* call(SecureActionStore.isActionSecured, action);
    yield* call(SecureActionStore.setActionSecure, action, !isSecured);
    yield* put(toggleSecureAction.success(action));
  },
  silently,
);
