import { mixpanelTimeEvent, mixpanelTrack } from '@/services/analytics';
import { ddInfo } from '@/services/logging';
import { SecureActionStore } from '@/session/secureActions';
import { TrackingContext } from '@/shared/domain/tracking';

/** Analytics has one name for the check, whichever detail is changed. */
const CONTEXT = TrackingContext.PERSONAL_DETAILS_EDIT_PREFERRED_NAME;
const CHECK = `${CONTEXT}_check_biometrics`;

/** Resolves to whether the device recognises its owner. It asks even if the biometric check is switched off. */
export async function verifyOwner(): Promise<boolean> {
  mixpanelTimeEvent(CHECK);
  mixpanelTrack(`${CONTEXT}_biometrics_verification_started`);
  try {
    await SecureActionStore.authenticate();
  } catch (error) {
    mixpanelTrack(`${CONTEXT}_biometrics_verification_failed`);
    mixpanelTrack(CHECK);
    ddInfo(
      `editPersonalDetails: secure action guard failed with: ${error instanceof Error ? error.message : error}`,
    );
    return false;
  }
  mixpanelTrack(`${CONTEXT}_biometrics_verification_success`);
  mixpanelTrack(CHECK);
  return true;
}
