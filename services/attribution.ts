import { Platform } from 'react-native';
import { attribution, type InstallConversion } from '@/platform/attribution';
import { deviceInfo } from '@/platform/deviceInfo';
import { permissions } from '@/platform/permissions';
import { settings } from '@/shared/config/settings';
import { mixpanelRegisterSuperProperties, mixpanelTrack } from './analytics';
import { handleOnDeepLink } from './attributionLinks';
import { logConversion } from './logConversion';
import { ddError, ddInfo, ddWarn } from './logging';

/** Gives attribution the device's id in place of a customer's, and then starts its SDK. */
export function setAppsFlyerId(isDebug: boolean) {
  attribution.setCustomerUserId(deviceInfo.uniqueId, () => initAppsFlyer(isDebug));
}

export function initAppsFlyer(isDebug: boolean) {
  attribution.onInstallConversionData(handleOnInstallConversionData(isDebug));
  attribution.onDeepLink(handleOnDeepLink);
  attribution.initSdk(
    {
      devKey: settings.app.APPSFLYER_DEV_KEY,
      isDebug,
      appId: settings.app.APP_STORE_ID,
      onInstallConversionDataListener: true,
      onDeepLinkListener: true,
      timeToWaitForATTUserAuthorization: 60,
    },
    (result) => ddInfo(`AppsFlyer: initSdk: ${result}`),
    (error) => ddError('AppsFlyer', { message: 'Failed during initSdk', error }),
  );
}

/** Gives the handler that tells analytics where the installation came from. Test builds tell nothing. */
export function handleOnInstallConversionData(isDebug: boolean) {
  return ({ data }: InstallConversion) => {
    if (isDebug || !data) return;
    const { campaign, media_source, af_status } = data;
    mixpanelRegisterSuperProperties({ campaign, media_source });
    if (String(data.is_first_launch) !== 'true') {
      logLaunch('production_app_not_first_launch', data);
    } else if (af_status === 'Non-organic') {
      ddInfo('AppsFlyer: This is first launch and a Non-Organic install', {
        'Media source': media_source,
        Campaign: campaign,
      });
      logLaunch('production_app_first_launch', data);
    } else if (af_status === 'Organic') {
      logLaunch('production_app_organic_launch', data);
      ddInfo('AppsFlyer: This is first launch and a Organic Install');
    }
  };
}

function logLaunch(event: string, { media_source, campaign }: NonNullable<InstallConversion['data']>) {
  logConversion(event, (failure) =>
    ddWarn('AppsFlyer: Failed during logEvent', { ...failure, event, media_source, campaign }),
  );
}

/** Asks an iOS customer whether the app may track them, unless they have answered before. */
export async function enableTracking() {
  if (Platform.OS !== 'ios') return;
  try {
    if ((await permissions.checkTracking()) !== 'undecided') return;
    const answer = await permissions.requestTracking();
    if (answer === 'granted') mixpanelTrack('user_accepted_tracking');
    if (answer === 'blocked') mixpanelTrack('user_declined_tracking');
  } catch (error) {
    ddError('AppsFlyer', { message: 'Failed to ask for the tracking permission', error });
  }
}
